/*
 * Writes one percentage change, centred in its column and coloured by its direction.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { roundChange } from '@/core/numbers/roundChange';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import { writeChange } from './rowTexts';

type Props = { change?: number; size: number; style?: StyleProp<TextStyle> };

/** A change column of the market table. */
export const MarketChange = ({ change, size, style }: Props) => {
  const { color } = useTheme();
  const text = writeChange(change);

  // Judged after rounding: a small rise that `roundChange` brings to 0 gets the neutral colour, so
  // that no zero looks like a gain. A missing change is neutral too.
  const getColor = () => {
    if (!change || !roundChange(change)) return color.COLOR_TEXT_200;
    return change > 0 ? color.COLOR_CHART_UP : color.COLOR_CHART_DOWN;
  };

  return (
    <Text size={size} numberOfLines={1} style={[style, styles.change, { color: getColor() }]}>
      {text}
    </Text>
  );
};

const styles = StyleSheet.create({ change: { textAlign: 'center', fontVariant: ['tabular-nums'] } });
