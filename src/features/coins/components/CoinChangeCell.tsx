/*
 * Shows a coin's price change over the given period as a percentage, coloured by its direction. An
 * undefined change means that there is no figure: it becomes the MISSING text in a neutral colour,
 * while 0 is a change like others.
 */
import { StyleSheet } from 'react-native';

import { getNumberFormatter } from '@/core/numbers/formatters';
import { roundChange } from '@/core/numbers/roundChange';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import { getCoinListPriceChange } from '../coinList';
import type { ListCoin } from '../models';
import { classicColumns } from './classicColumns';
import { MISSING } from './rowTexts';

/**
 * Shared by the cells, and fixed to 'en', so the figures are written alike in both languages.
 */
const formatter = getNumberFormatter({ language: 'en', template: 'percent', precision: 'auto' });

/** The change column of a coin's row. */
export const CoinChangeCell = ({ coin, timeKey, size }: { coin: ListCoin; timeKey: string; size: number }) => {
  const { color } = useTheme();
  const change = getCoinListPriceChange(coin, timeKey);
  const text = change === undefined ? MISSING : formatter.toPlainString(change);

  const getColor = () => {
    if (change === undefined) return color.COLOR_TEXT_200;
    // Rounded before the sign is tested, so that the colour agrees with the figure: a fall so
    // small that it rounds to 0 takes the upward colour, as 0 itself does.
    return roundChange(change) < 0 ? color.COLOR_CHART_DOWN : color.COLOR_CHART_UP;
  };

  return (
    <Text
      size={size}
      weight="500"
      numberOfLines={1}
      style={[classicColumns.change, styles.text, { color: getColor() }]}
    >
      {text}
    </Text>
  );
};

/**
 * tabular-nums gives the digits one width, so a live tick does not make the text jitter.
 */
const styles = StyleSheet.create({ text: { top: 0.5, textAlign: 'center', fontVariant: ['tabular-nums'] } });
