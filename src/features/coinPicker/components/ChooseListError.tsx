import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { LiveText } from '@/ui/text/LiveText';
import { Text } from '@/ui/text/Text';

import type { ChooseTab } from '../models';

/** In place of a list that could not be loaded. */
export const ChooseListError = ({ tab, onRetry }: { tab: ChooseTab; onRetry: () => void }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  return (
    <View style={[styles.box, { backgroundColor: color.COLOR_RED_LIGHT, ...direction.column }]}>
      <LiveText size={12} style={{ color: color.COLOR_TEXT_400, ...direction.align }}>
        {value.choose_list_error.replace('{list}', value[`choose_tab_${tab}`])}
      </LiveText>
      <Pressable accessibilityRole="button" hitSlop={8} onPress={onRetry} style={styles.retry}>
        <Text size={12} weight="500" style={{ color: color.COLOR_PRIMARY }}>
          {value.try_again}
        </Text>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { marginHorizontal: 20, paddingHorizontal: 14, paddingVertical: 10, borderRadius: 8 },
  retry: { minHeight: 28, justifyContent: 'center' },
});
