import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { standOut } from '@/core/utils/colors';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { Text } from '@/ui/text/Text';

import { useSinglePress } from '../controls/useSinglePress';

type Props = {
  title?: string;
  color: string;
  backgroundColor: string;
  onPress?: () => unknown;
  /** A loader stands in for the title, and presses are ignored. */
  fetching?: boolean;
  disabled?: boolean;
  size?: number;
  weight?: '400' | '500' | '700';
  farsiNum?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A button of a confirmation sheet. It takes no second press while the first one is at work. */
export const SheetButton = ({
  title,
  color,
  backgroundColor,
  onPress,
  fetching = false,
  disabled = false,
  size = 16,
  weight,
  farsiNum,
  style,
}: Props) => {
  const surface = useTheme().color.COLOR_SURFACE_100;
  const ink = standOut(color, backgroundColor, 4.5, surface);
  const press = useSinglePress(onPress, fetching);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-busy={fetching}
      disabled={fetching || disabled}
      onPress={() => void press()}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor, opacity: pressed ? 0.75 : 1 },
        disabled && styles.disabled,
        style,
      ]}
    >
      {fetching ? (
        <LogoLoader size={20} color={ink} />
      ) : (
        <Text
          size={size}
          weight={weight}
          farsiNum={farsiNum}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.title, { color: ink }]}
        >
          {title}
        </Text>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: { height: 45, borderRadius: 8, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  disabled: { opacity: 0.4 },
  // room for the tails of Persian letters
  title: { textAlign: 'center', paddingVertical: 2 },
});
