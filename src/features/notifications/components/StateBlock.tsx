import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

type Props = { message: string; onRetry?: () => void; style?: StyleProp<ViewStyle> };

/** Says why there is nothing to see. */
export const StateBlock = ({ message, onRetry, style }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <View style={[styles.block, style]}>
      <Icons.Bell width={40} height={40} stroke={color.COLOR_TEXT_200} strokeWidth={1.4} />
      <Text size={14} style={[styles.message, { color: color.COLOR_TEXT_300 }]}>
        {message}
      </Text>
      {onRetry && (
        <Pressable
          accessibilityRole="button"
          onPress={onRetry}
          style={({ pressed }) => [styles.retry, pressed && { opacity: 0.6 }]}
        >
          <Text size={14} weight="500" style={{ color: color.COLOR_PRIMARY }}>
            {value.notifications_copy.retry}
          </Text>
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { alignItems: 'center', padding: 24, gap: 12 },
  message: { textAlign: 'center', lineHeight: 24 },
  retry: { minHeight: 44, minWidth: 120, alignItems: 'center', justifyContent: 'center' },
});
