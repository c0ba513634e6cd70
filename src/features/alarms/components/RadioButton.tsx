/*
 * Draws a row with two press areas: the box with its title, which asks for the opposite state, and
 * an info button, which asks for the explanation. The state comes in through selected, and nothing
 * here remembers a press. Screen readers are told of a checkbox, which fits a choice that a second
 * press takes back.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

type Props = {
  selected: boolean;
  title: string;
  /**
   * Gets the wished state, not the present one: with selected true, a press passes false. The
   * parent must pass the new value back in, or the box stays as it was.
   */
  onSelect: (selected: boolean) => void;
  /** Explains what the choice means. */
  onGuide: () => void;
};

/** A choice that is on or off, with its explanation. */
export const RadioButton = ({ selected, title, onSelect, onGuide }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  return (
    <View style={[styles.row, direction.row]}>
      <Pressable
        accessibilityRole="checkbox"
        accessibilityLabel={title}
        aria-checked={selected}
        onPress={() => onSelect(!selected)}
        style={[styles.choice, direction.row]}
      >
        <View
          style={[
            styles.box,
            {
              backgroundColor: selected ? color.COLOR_PRIMARY : 'transparent',
              borderColor: selected ? color.COLOR_PRIMARY : color.COLOR_BORDER_200,
            },
          ]}
        >
          {selected && <Icons.Accept width={12} height={12} stroke={color.COLOR_ON_PRIMARY} />}
        </View>
        <Text style={[styles.title, direction.text, { color: color.COLOR_TEXT_500 }]}>{title}</Text>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={value.alert_title_guide}
        onPress={onGuide}
        style={styles.guide}
      >
        <Icons.Info width={20} height={20} stroke={color.COLOR_TEXT_300} />
      </Pressable>
    </View>
  );
};

/**
 * Both press areas are at least 44 high, though box and icon measure only 20. The title may
 * shrink, so a long one wraps and leaves the info button in the row.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center' },
  choice: { minHeight: 44, flexShrink: 1, alignItems: 'center', gap: 10 },
  box: { width: 20, height: 20, borderWidth: 2, borderRadius: 5, alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1 },
  guide: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
