import { StyleSheet } from 'react-native';

import type { MarketKind } from '@/data/coins/marketKind';
import { LayoutConstants } from '@/ui/layout/constants';
import { keepSize } from '@/ui/text/fitSize';
import { measureText } from '@/ui/text/textWidth';

export const INSET = 14;
const LOGO = 32;
const GAP = 6;
const PRICE_INSET = 4;

/** What all markets share of the table: title row, rows and their placeholders. Left to right in both languages. */
export const marketColumns = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: LayoutConstants.COIN_ITEM_HEIGHT,
    flexShrink: 0,
    paddingHorizontal: INSET,
    borderBottomWidth: 1,
  },
  names: { flex: 1 },
  // fixed line heights, or the scripts and digits of the two columns would stand at different heights
  first: { lineHeight: 22 },
  second: { lineHeight: 18 },
  // two lines
  longName: { lineHeight: 16 },
  // three
  longestName: { lineHeight: 13 },
  buyCircle: {
    width: LayoutConstants.COIN_ITEM_HEIGHT / 2,
    height: LayoutConstants.COIN_ITEM_HEIGHT / 2,
    borderRadius: 16,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

type Shares = { identity: number; price: number; change: number; buy: number };

const createGrid = ({ identity, price, change, buy }: Shares, rankWidth: number) => {
  const unit = (LayoutConstants.WIDTH - 2 * INSET) / (identity + price + change + buy);
  return {
    rankWidth,
    nameWidth: identity * unit - rankWidth - LOGO - 2 * GAP,
    priceWidth: price * unit - 2 * PRICE_INSET,
    changeWidth: change * unit - GAP,
    ...StyleSheet.create({
      identity: { flex: identity, flexDirection: 'row', alignItems: 'center', gap: GAP },
      rank: { width: rankWidth },
      price: { flex: price, paddingHorizontal: PRICE_INSET },
      change: { flex: change, alignItems: 'center' },
      buy: { flex: buy, alignItems: 'flex-end' },
    }),
  };
};

/** Coins are known by short symbols and have long ranks; gold and currencies by names, which need the room. */
const grids = {
  crypto: createGrid({ identity: 2.5, price: 1.8, change: 1, buy: 0.9 }, 24),
  gold: createGrid({ identity: 2.7, price: 1.9, change: 0.9, buy: 0.7 }, 16),
  // a second change column in place of the buy button
  fiat: createGrid({ identity: 3, price: 1.5, change: 0.85, buy: 0.85 }, 16),
};

export const getMarketGrid = (kind: MarketKind = 'crypto') => grids[kind];

/** What whole words leave free at the ends of lines. */
const FILLED = 0.85;

/** How a name stands over the asset's symbol: on up to three lines, and only then smaller than its column. */
export const getNameLines = (name: string, kind: MarketKind, size: number, fontStep: number) => {
  const { nameWidth } = grids[kind];
  const { first, second, longName, longestName } = marketColumns;
  const length = measureText(name) * (size + fontStep);
  if (kind === 'crypto' || length <= nameWidth) return { size, count: 1, name: first, note: second };
  if (length <= 2 * FILLED * nameWidth) return { size, count: 2, name: longName, note: second };
  return { size: keepSize(size, fontStep), count: 3, name: longestName, note: longestName };
};
