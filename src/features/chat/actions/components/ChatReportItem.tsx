/*
 * Draws one choice as a card that acts as a radio button. It holds no state: the parent says
 * whether it is selected, and a press is only passed on.
 */
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

type Props = { title: string; isSelected: boolean; onPress: () => void };

/** One of the choices in a sheet that reports or mutes. */
export const ChatReportItem = ({ title, isSelected, onPress }: Props) => {
  const { color } = useTheme();
  // Later styles win over earlier ones. `pressed` sets nothing but the opacity, so it works on top
  // of either set of colors.
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        isSelected
          ? { borderColor: color.COLOR_PRIMARY, backgroundColor: color.COLOR_PRIMARY_LIGHT }
          : { borderColor: color.COLOR_BORDER_200 },
        pressed && styles.pressed,
      ]}
    >
      <Text style={[styles.title, { color: isSelected ? color.COLOR_PRIMARY : color.COLOR_TEXT_300 }]}>{title}</Text>
    </Pressable>
  );
};

/**
 * The border is equally wide in both states, so choosing a card does not move its neighbors.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', padding: 15, marginVertical: 5, borderWidth: 1, borderRadius: 8 },
  pressed: { opacity: 0.65 },
  title: { textAlign: 'right' },
});
