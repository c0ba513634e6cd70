import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

type Props = {
  /** What is chosen; only spoken. */
  title: string;
  /** What it stands at. */
  shown: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Shows a choice and opens its options. */
export const ChoiceTrigger = ({ title, shown, onPress, style, testID }: Props) => {
  const { color } = useTheme();
  const isPersian = useTranlator().language === 'fa';
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={`${title}: ${shown}`}
      onPress={onPress}
      hitSlop={{ top: 2, bottom: 2 }}
      style={({ pressed }) => [
        styles.trigger,
        {
          flexDirection: isPersian ? 'row-reverse' : 'row',
          backgroundColor: color.COLOR_SURFACE_200,
          borderColor: color.COLOR_BORDER_200,
          opacity: pressed ? 0.65 : 1,
        },
        style,
      ]}
    >
      <Text
        size={12}
        numberOfLines={1}
        style={[styles.shown, { color: color.COLOR_TEXT_400, textAlign: isPersian ? 'right' : 'left' }]}
      >
        {shown}
      </Text>
      <Icons.Down width={16} height={16} stroke={color.COLOR_TEXT_200} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  trigger: {
    height: 40,
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 10,
  },
  shown: { flex: 1 },
});
