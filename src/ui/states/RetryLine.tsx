/*
 * Draws a failure message and the retry label as one pressable line, such as "message · label". It
 * holds no state: the caller repeats the request and says through `disabled` when a press should
 * do nothing.
 */
import { Pressable, StyleSheet } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

type Props = {
  /** What failed. */
  message: string;
  /**
   * Also dims the line to half, the same as while it is pressed, so a caller that sets it during
   * the request shows that the press was taken.
   */
  disabled: boolean;
  onPress: () => void;
};

/** A line that tells of a failed request and repeats it, where the content before it stays. */
export const RetryLine = ({ message, disabled, onPress }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, { opacity: pressed || disabled ? 0.5 : 1 }]}
    >
      <Text size={12} style={{ color: color.COLOR_PRIMARY, textAlign: 'center' }}>
        {`${message} · ${value.try_again}`}
      </Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: { width: '100%', minHeight: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
});
