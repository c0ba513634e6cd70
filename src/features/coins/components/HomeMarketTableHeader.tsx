/*
 * Draws the titles over the market table on the same grid as its rows. It holds no sort state: a
 * press reports its column to the parent, which answers through `getSortDirection` with the arrow
 * to show. Without `onSortColumn` the rank and name titles merge into one and the rest take no
 * press. The last title names the extra period where there is one, else the buy column.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { MarketKind } from '@/data/coins/marketKind';
import { PressableFact } from '@/ui/controls/PressableFact';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import { getExtraChangePeriod } from '../homeMarket';
import { getMarketGrid } from './marketColumns';
import { sortedState } from './sortedState';

/**
 * The columns that can be reported for sorting. The extra period's change and the buy column have
 * no key here, so their titles are plain text.
 */
export type MarketColumn = 'rank' | 'name' | 'price' | 'price_change';

type Props = {
  /** Named in the title of the change column. */
  timeKey?: string;
  /**
   * When left out, the grid is that of crypto.
   */
  kind?: MarketKind;
  /** Makes the columns pressable. */
  onSortColumn?: (column: MarketColumn) => void;
  /**
   * Asked per column, and only an answer of `false` rules a column out.
   */
  isColumnSortable?: (column: MarketColumn) => boolean;
  /** How the list is sorted by the column, if it is. */
  getSortDirection?: (column: MarketColumn) => 'asc' | 'desc' | undefined;
  /** In place of the default titles. */
  labels?: Partial<Record<MarketColumn, string>>;
};

/** The column titles above the rows of the market table. */
export const HomeMarketTableHeader = ({
  timeKey = '24h',
  kind,
  onSortColumn,
  isColumnSortable,
  getSortDirection,
  labels = {},
}: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  // Must come from the same kind and period as in the rows, since it decides whether the last
  // column is a change or a buy button.
  const extraPeriod = getExtraChangePeriod(kind, timeKey);
  const columns = getMarketGrid(kind);
  const titleStyle = { color: color.COLOR_TEXT_200 };

  // Makes one title with its arrow. The style passed in carries the column's share of the grid,
  // which keeps the title over its figures.
  const renderColumn = (column: MarketColumn, title: string, style: StyleProp<ViewStyle>) => {
    // Without `isColumnSortable` the call gives `undefined`, which is not `false`, so every column
    // sorts. Without `onSortColumn` none does, and `onPress` stays undefined.
    const isSortable = Boolean(onSortColumn) && isColumnSortable?.(column) !== false;
    const sorted = getSortDirection?.(column);
    // An unsorted column picks the down arrow too, but it is drawn only when `sorted` is set.
    const Arrow = sorted === 'asc' ? Icons.UpArrow : Icons.DownArrow;
    return (
      <PressableFact
        accessibilityLabel={title}
        {...sortedState(value, sorted)}
        onPress={isSortable ? () => onSortColumn?.(column) : undefined}
        hitSlop={{ top: 5, bottom: 5 }}
        style={[styles.column, style]}
      >
        <Text size={10} numberOfLines={1} style={[styles.title, titleStyle]}>
          {title}
        </Text>
        {sorted && <Arrow width={9} height={9} fill={color.COLOR_TEXT_300} />}
      </PressableFact>
    );
  };

  // Labels replace the defaults through `??`, so an empty string counts as a title and leaves the
  // column blank.
  return (
    <View style={[styles.header, { backgroundColor: color.COLOR_SURFACE_100, borderColor: color.COLOR_BORDER_100 }]}>
      <View style={[columns.identity, styles.identity]}>
        {onSortColumn ? (
          <>
            {renderColumn('rank', labels.rank ?? '#', columns.rank)}
            {renderColumn('name', labels.name ?? value.home_asset_name, styles.name)}
          </>
        ) : (
          <Text size={10} numberOfLines={1} style={[styles.assetName, titleStyle]}>
            {value.home_asset_name}
          </Text>
        )}
      </View>
      {renderColumn('price', labels.price ?? value.price, columns.price)}
      {renderColumn('price_change', labels.price_change ?? `${timeKey} %`, [columns.change, styles.centred])}
      {extraPeriod ? (
        <View style={columns.change}>
          <Text size={10} numberOfLines={1} style={titleStyle}>{`${extraPeriod} %`}</Text>
        </View>
      ) : (
        <View style={columns.buy}>
          <Text size={10} numberOfLines={1} style={[styles.buy, titleStyle]}>
            {value.buy}
          </Text>
        </View>
      )}
    </View>
  );
};

/**
 * The horizontal padding of 14 equals the rows' `INSET` in `marketColumns`. The flex shares are
 * divided over what it leaves, so another padding here would push the titles off their columns.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: 34, paddingHorizontal: 14, borderBottomWidth: 1 },
  identity: { height: '100%' },
  column: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 2 },
  name: { flex: 1 },
  title: { flexShrink: 1 },
  centred: { justifyContent: 'center' },
  // the sign stands over the ranks, in Persian too
  assetName: { writingDirection: 'ltr' },
  buy: { width: 32, textAlign: 'center' },
});
