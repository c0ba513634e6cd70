/*
 * Shows a percentage, coloured by its rounded value.
 */
import { defaultFormatters } from '@/core/numbers/formatters';
import { roundChange } from '@/core/numbers/roundChange';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

/** A change in percent in the colour of its direction. */
export const ChangeText = ({ value }: { value: number }) => {
  // Without rounding first, a tiny rise that counts as 0 would still get the colour of a rise. The
  // formatter receives the unrounded value.
  const change = roundChange(value);
  const { color } = useTheme();
  const directed = change > 0 ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN;
  return (
    <Text weight="400" size={12} style={{ color: change === 0 ? color.COLOR_TEXT_300 : directed }}>
      {defaultFormatters.format(value, 'percent')}
    </Text>
  );
};
