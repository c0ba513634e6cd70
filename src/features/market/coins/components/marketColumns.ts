import { StyleSheet } from 'react-native';

import { LayoutConstants } from '@/ui/layout/constants';

/** The one column grid of the market table: title row, rows and their placeholders. Left to right in both languages. */
export const marketColumns = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: LayoutConstants.COIN_ITEM_HEIGHT,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
  },
  identity: { flex: 2.5, flexDirection: 'row', alignItems: 'center', gap: 6 },
  rank: { width: 22 },
  names: { flex: 1, gap: 2 },
  price: { flex: 1.8, paddingHorizontal: 4, gap: 2 },
  change: { flex: 1, alignItems: 'center' },
  buy: { flex: 0.9, alignItems: 'flex-end' },
  buyCircle: {
    width: LayoutConstants.COIN_ITEM_HEIGHT / 2,
    height: LayoutConstants.COIN_ITEM_HEIGHT / 2,
    borderRadius: 16,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
