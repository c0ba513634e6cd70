import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { keepSize } from '@/ui/text/fitSize';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

type Props = {
  /** What is chosen; only spoken. */
  title: string;
  /** What it stands at. */
  shown: string;
  onPress: () => void;
  /** Others beside it leave no room for larger letters. */
  isTight?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Shows a choice and opens its options. */
export const ChoiceTrigger = ({ title, shown, onPress, isTight = false, style, testID }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  const fontStep = useFontStep();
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
          ...direction.row,
          backgroundColor: color.COLOR_SURFACE_200,
          borderColor: color.COLOR_BORDER_200,
          opacity: pressed ? 0.65 : 1,
        },
        style,
      ]}
    >
      <Text
        size={isTight ? keepSize(12, fontStep) : 12}
        numberOfLines={1}
        style={[styles.shown, { color: color.COLOR_TEXT_400, ...direction.align }]}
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
  // as wide as its text, so that choices side by side share their room by what they say
  shown: { flexGrow: 1, flexShrink: 1 },
});
