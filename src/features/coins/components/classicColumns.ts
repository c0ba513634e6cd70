import { StyleSheet } from 'react-native';

import { LayoutConstants } from '@/ui/layout/constants';

export const INSET = 20;
export const RANK_WIDTH = 24;
const LOGO = LayoutConstants.COIN_ITEM_HEIGHT / 2;
const [LOGO_GAP, PRICE_GAP] = [7, 6];

const unit = (LayoutConstants.WIDTH - 2 * INSET - RANK_WIDTH) / 7.5;

/** What a name, a price and a change may take. */
export const nameWidth = 3 * unit - LOGO - LOGO_GAP - PRICE_GAP;
export const priceWidth = 2.5 * unit;
export const changeWidth = 1.2 * unit - 4;

/** The columns of the plain coin row and of its placeholder. Left to right in both languages. */
export const classicColumns = StyleSheet.create({
  row: { width: '100%', height: LayoutConstants.COIN_ITEM_HEIGHT, paddingHorizontal: INSET },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  rank: { flex: 0.2, minWidth: RANK_WIDTH },
  identity: { flex: 3, flexDirection: 'row', alignItems: 'center', gap: LOGO_GAP, paddingRight: PRICE_GAP },
  price: { flex: 2.5 },
  first: { lineHeight: 22 },
  second: { lineHeight: 18 },
  change: { flex: 1.2, alignItems: 'center' },
  last: { flex: 0.8 },
});
