/*
 * Shows six figures of a watchlist in two rows of three cells: market cap, average change and
 * volume, then the biggest loser, the biggest winner and the age. The period chooses the change
 * and the two coins, while the totals and the age do not depend on it. Missing values pass through
 * the module as an empty string and end as a dash. One label size is worked out for the longest
 * label and given to all six cells, so they look alike.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { _calculateTime } from '@/core/dates/dates';
import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { createFormatters } from '@/core/numbers/formatters';
import { roundChange } from '@/core/numbers/roundChange';
import { useTheme } from '@/core/theme/theme';
import type { Numeric } from '@/data/coins/numeric';
import { imageURL } from '@/data/requests/addresses';
import { isTomanFirst } from '@/features/coins';
import { CoinLogo } from '@/ui/images/CoinLogo';
import { LayoutConstants } from '@/ui/layout/constants';
import { fitSize } from '@/ui/text/fitSize';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';
import { useFontStep } from '@/ui/text/useFontSize';

import type { WatchListModel } from '../models';
import { getMostValue, getPriceChangePercenstValue } from '../sorting';

const { usd } = createFormatters({ precision: 'medium' });
const { percent } = createFormatters();

/** What a text may take of a third of the page. */
const CELL = (LayoutConstants.WIDTH - 40) / 3 - 9;

const MISSING = '—';
/**
 * An empty string is what counts as missing here, not 0: a change of 0 is written as a figure.
 * Totals differ, and writeTotal turns 0, '0' and anything that is not a number into the empty
 * string first.
 */
const write = (figure: Numeric, { toPlainString }: typeof usd) => (figure === '' ? MISSING : toPlainString(figure));

/** Gold and currencies have neither market cap nor volume: a list of them adds up to 0. */
const writeTotal = (total: Numeric) => write(Number(total) ? total : '', usd);

type CellProps = { label: string; labelSize: number; isFirst?: boolean; children: ReactNode };

/**
 * Label and figure are wrapped in ReadAsOne together. The dividing line is the left border of the
 * cells that are not first, so a row of three has two lines and none at its edge.
 */
const Cell = ({ label, labelSize, isFirst = false, children }: CellProps) => {
  const { color } = useTheme();
  return (
    <ReadAsOne style={[styles.cell, !isFirst && { borderLeftWidth: 1, borderColor: color.COLOR_BORDER_200 }]}>
      <Text size={labelSize} numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
        {label}
      </Text>
      {children}
    </ReadAsOne>
  );
};

type FigureProps = { children: string; ink?: string; farsiNum?: boolean };

const Figure = ({ children, ink, farsiNum }: FigureProps) => {
  const { color } = useTheme();
  return (
    <Text
      size={13}
      weight="bold"
      numberOfLines={1}
      farsiNum={farsiNum}
      style={[styles.figure, { color: ink ?? color.COLOR_TEXT_500 }]}
    >
      {children}
    </Text>
  );
};

/**
 * Without a slug there is no coin to name, and a dash stands in for logo and symbol alike. The
 * slug is encoded because it becomes part of a path: a space in it would turn into %20.
 */
const Coin = ({ slug, symbol }: ReturnType<typeof getMostValue>) =>
  slug ? (
    <View style={styles.coin}>
      <CoinLogo size={16} logo={`${imageURL}/${encodeURIComponent(slug)}/64x64.png`} />
      <Figure>{symbol}</Figure>
    </View>
  ) : (
    <Figure>{MISSING}</Figure>
  );

type Props = { watchlist: WatchListModel; period: string };

/** What the servers compute for a whole watchlist. */
export const WatchlistFigures = ({ watchlist, period }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  const change = getPriceChangePercenstValue(watchlist.price_change_percent, period);
  // The colour follows the rounded change, so a loss that roundChange brings to 0 is not painted
  // as a fall. An empty change counts as 0 here, but the figure below then drops this colour and
  // takes its usual one.
  const changeInk = roundChange(Number(change)) < 0 ? color.COLOR_CHART_DOWN : color.COLOR_CHART_UP;

  // This label is fitted to CELL, trying 11, 10 and 9. On a page 400 wide CELL is 360 / 3 - 9 =
  // 111, where the 9 leaves room for a cell's two paddings of 4 and its border of 1. A longer
  // label in another cell would be cut, as it is not measured.
  const averageLabel = `${value.watchlist_header_first_center} (${period})`;
  // the longest
  const labelSize = fitSize(averageLabel, CELL, [11, 10, 9], useFontStep());

  // The note about dollars needs both a change to explain and at least one coin for which
  // isTomanFirst holds; beside a dash it would say nothing. Its font does not scale, unlike the
  // percentage beside it, which keeps the note small when space is short.
  return (
    <View>
      <View style={styles.row}>
        <Cell isFirst labelSize={labelSize} label={value.watchlist_header_first_left}>
          <Figure>{writeTotal(watchlist.market_cap)}</Figure>
        </Cell>
        <Cell labelSize={labelSize} label={averageLabel}>
          <View style={[styles.change, direction.row]}>
            {/* where both are too wide, the unit is cut */}
            <View>
              <Figure ink={change === '' ? undefined : changeInk}>{write(change, percent)}</Figure>
            </View>
            {/* the rows of gold, currencies and stablecoins tell theirs in Toman */}
            {change !== '' && watchlist.coins.some((coin) => isTomanFirst(coin)) && (
              <Text size={9} fontScale={false} numberOfLines={1} style={[styles.unit, { color: color.COLOR_TEXT_200 }]}>
                {value.in_dollars}
              </Text>
            )}
          </View>
        </Cell>
        <Cell labelSize={labelSize} label={value.watchlist_header_first_right}>
          <Figure>{writeTotal(watchlist.volume)}</Figure>
        </Cell>
      </View>
      <View style={[styles.line, { backgroundColor: color.COLOR_BORDER_200 }]} />
      <View style={styles.row}>
        <Cell isFirst labelSize={labelSize} label={value.watchlist_header_second_left}>
          <Coin {...getMostValue(watchlist.most_loss, period)} />
        </Cell>
        <Cell labelSize={labelSize} label={value.watchlist_header_second_center}>
          <Coin {...getMostValue(watchlist.most_profitable, period)} />
        </Cell>
        <Cell labelSize={labelSize} label={value.watchlist_header_second_right}>
          <Figure farsiNum={language === 'fa'}>{_calculateTime(watchlist.created_date, language) || MISSING}</Figure>
        </Cell>
      </View>
    </View>
  );
};

/**
 * The figure and the unit may shrink and the groups around them stop at the cell's width, so long
 * texts are cut inside their own cell and do not run into the next.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 48, alignItems: 'center' },
  line: { height: StyleSheet.hairlineWidth },
  cell: { flex: 1, height: 38, alignItems: 'center', justifyContent: 'center', gap: 2, paddingHorizontal: 4 },
  figure: { flexShrink: 1 },
  change: { maxWidth: '100%', alignItems: 'center', gap: 4 },
  unit: { flexShrink: 1 },
  coin: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 5 },
});
