import { StyleSheet } from 'react-native';

import type { MarketKind } from '@/data/coins/marketKind';
import { LayoutConstants } from '@/ui/layout/constants';

const INSET = 14;
const LOGO = 32;
const GAP = 6;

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
  // may take two lines
  longName: { lineHeight: 16 },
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
  const whole = identity + price + change + buy;
  const identityWidth = ((LayoutConstants.WIDTH - 2 * INSET) * identity) / whole;
  return {
    nameWidth: identityWidth - rankWidth - LOGO - 2 * GAP,
    ...StyleSheet.create({
      identity: { flex: identity, flexDirection: 'row', alignItems: 'center', gap: GAP },
      rank: { width: rankWidth },
      price: { flex: price, paddingHorizontal: 4 },
      change: { flex: change, alignItems: 'center' },
      buy: { flex: buy, alignItems: 'flex-end' },
    }),
  };
};

/** Coins are known by short symbols and have ranks of four digits; gold and currencies by names, which need the room. */
const grids = {
  crypto: createGrid({ identity: 2.5, price: 1.8, change: 1, buy: 0.9 }, 22),
  gold: createGrid({ identity: 2.7, price: 1.9, change: 0.9, buy: 0.7 }, 16),
  // a second change column in place of the buy button
  fiat: createGrid({ identity: 3, price: 1.5, change: 0.85, buy: 0.85 }, 16),
};

export const getMarketGrid = (kind: MarketKind = 'crypto') => grids[kind];

export const NAME_SIZE = 14;
/** Of its size; most names take less. */
const LETTER_WIDTH = 0.54;

/** A name that would be cut is drawn smaller. */
export const getNameSize = (name: string, kind: MarketKind) =>
  name.length * LETTER_WIDTH * NAME_SIZE > grids[kind].nameWidth ? 12 : NAME_SIZE;
