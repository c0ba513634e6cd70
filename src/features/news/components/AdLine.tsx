import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

/** Marks a row as an advertisement and says what a press does. */
export const AdLine = ({ buttonText }: { buttonText: string }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <View style={[styles.line, useDirection().row]}>
      <View style={[styles.mark, { backgroundColor: color.COLOR_BORDER_100 }]}>
        <Text size={10} weight="bold" style={{ color: color.COLOR_TEXT_300 }}>
          ADS
        </Text>
      </View>
      <View style={[styles.action, { borderColor: color.COLOR_BORDER_200 }]}>
        <Text size={12} weight="500" numberOfLines={1} style={{ color: color.COLOR_PRIMARY }}>
          {buttonText || value.login_exchange}
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { height: 44, alignItems: 'center', justifyContent: 'space-between', gap: 8, pointerEvents: 'none' },
  mark: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 5 },
  action: {
    flexShrink: 1,
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 14,
  },
});
