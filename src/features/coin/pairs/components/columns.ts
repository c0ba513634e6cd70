import { StyleSheet } from 'react-native';

import { LayoutConstants } from '@/ui/layout/constants';

export const COIN_PAIR_ROW_HEIGHT = LayoutConstants.COIN_ITEM_HEIGHT;

export const INSET = 20;
const GAP = 10;
export const BUY = 56;
const [IDENTITY, PRICE, VOLUME] = [1.45, 1, 1.05];

export type LastColumn = 'buy' | 'volume';

const inner = LayoutConstants.WIDTH - 2 * INSET - 2 * GAP;

/** What a price may take beside each last column. */
export const priceWidths: Record<LastColumn, number> = {
  buy: (inner - BUY) / (IDENTITY + PRICE),
  volume: inner / (IDENTITY + PRICE + VOLUME),
};

/** What its title may take above the exchanges or assets. */
export const getIdentityWidth = (last: LastColumn) => IDENTITY * priceWidths[last];

/** What a volume may take. */
export const volumeWidth = VOLUME * priceWidths.volume;

/** The columns of the header, the rows and their skeletons. The last is a button's or a volume's. */
export const pairColumns = StyleSheet.create({
  row: {
    height: COIN_PAIR_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    marginHorizontal: INSET,
    borderBottomWidth: 1,
  },
  identity: { flex: IDENTITY, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 10 },
  names: { flex: 1, minWidth: 0, gap: 2 },
  price: { flex: PRICE, minWidth: 0, gap: 2 },
  buy: { width: BUY },
  volume: { flex: VOLUME, minWidth: 0, gap: 2, alignItems: 'flex-end' },
});
