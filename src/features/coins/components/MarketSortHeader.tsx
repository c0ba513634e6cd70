/*
 * Draws the titles over plain coin rows and turns a press into a new sort order. The current order
 * comes in as `sort`, `getPressedSort` works out the next one, and `sortList` hands it to the
 * parent. The arrow moves only once the parent passes the new `sort` back. Presses are also
 * counted in the settings, up to a small limit.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useSortGuideSetting } from '@/core/settings/guideSettings';
import { useMarketSettings } from '@/core/settings/marketSettings';
import { useTheme } from '@/core/theme/theme';
import { PressableFact } from '@/ui/controls/PressableFact';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

import { getPressedSort, type SortKey } from '../sortKey';
import { classicColumns } from './classicColumns';
import { sortedState } from './sortedState';

/** After so many presses nobody needs to be shown that the columns sort. */
const LEARNT = 3;

type Props = {
  sort: SortKey;
  /** Takes the order that a press asks for. Without it the titles take no press. */
  sortList?: (sort: SortKey) => void;
  /** The period of the change column; the market list's when empty. */
  swayTime?: string;
  /** The rows end in something else than a buy button. */
  hideBuyTitle?: boolean;
};

/** The column titles above plain coin rows: a press sorts. */
export const MarketSortHeader = ({ sort, sortList, swayTime, hideBuyTitle = false }: Props) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  // The period falls back in steps: `swayTime`, then this setting, then '24h'. The steps use `||`,
  // so an empty string is passed over as well.
  const { sortCoinTime } = useMarketSettings();
  const { sortGuideCount, incrementSortGuideCount } = useSortGuideSetting();

  // The counter stops at 3, so later presses no longer touch the setting. This runs only when
  // there is a `sortList`, as the titles get no `onPress` without one.
  const press = (column: string) => {
    if (sortGuideCount < LEARNT) incrementSortGuideCount();
    sortList?.(getPressedSort(sort, column));
  };

  const renderColumn = (column: string, title: string, style: StyleProp<ViewStyle>) => {
    // A leading minus means descending. For the column 'price' the table holds 'price' as 'asc'
    // and '-price' as 'desc'; a sort of '-price' finds 'desc', while 'rank' finds nothing and the
    // title gets no arrow.
    const sorted = { [column]: 'asc', [`-${column}`]: 'desc' } as const;
    const direction = sorted[sort];
    const Arrow = direction === 'asc' ? Icons.UpArrow : Icons.DownArrow;
    return (
      <PressableFact
        accessibilityLabel={title}
        {...sortedState(value, direction)}
        hitSlop={{ top: 10, bottom: 10 }}
        onPress={sortList && (() => press(column))}
        style={[styles.column, style]}
      >
        <Text size={10} numberOfLines={1} style={{ color: color.COLOR_TEXT_300, flexShrink: 1 }}>
          {title}
        </Text>
        {direction && <Arrow width={8} height={8} fill={color.COLOR_TEXT_300} />}
      </PressableFact>
    );
  };

  // The last column is drawn even when its title is hidden. Its share of the width must stay
  // taken, or the other titles would spread and leave their columns.
  return (
    <View style={[styles.row, { backgroundColor: color.COLOR_SURFACE_200 }]}>
      {renderColumn('rank', '#', classicColumns.rank)}
      {renderColumn('name', `${value.coinname} / ${value.marketcap}`, styles.name)}
      {renderColumn('price', value.coinprice, classicColumns.price)}
      {renderColumn('price_change', `${swayTime || sortCoinTime || '24h'} %`, [classicColumns.change, styles.centred])}
      <View style={styles.buy}>
        {language === 'fa' && !hideBuyTitle && (
          <Text size={10} style={{ color: color.COLOR_TEXT_300 }}>
            {value.coinbuy}
          </Text>
        )}
      </View>
    </View>
  );
};

/**
 * The padding of 20 and the shares 3 for the name and 0.8 for the end repeat those of
 * `classicColumns`; the other titles take their styles from there. Change them together, or titles
 * and figures drift apart.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: LayoutConstants.MARKET_LIST_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    zIndex: 1000,
  },
  column: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 3 },
  name: { flex: 3, paddingRight: 10 },
  centred: { justifyContent: 'center' },
  buy: { flex: 0.8, alignItems: 'flex-end' },
});
