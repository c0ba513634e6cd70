import { StyleSheet } from 'react-native';

import { LayoutConstants } from '@/ui/layout/constants';

/** The one column grid of the market table: title row, rows and their placeholders. Left to right in both languages. */
export const marketColumns = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: LayoutConstants.COIN_ITEM_HEIGHT,
    flexShrink: 0,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
  },
  identity: { flex: 2.5, flexDirection: 'row', alignItems: 'center', gap: 6 },
  rank: { width: 22 },
  names: { flex: 1 },
  price: { flex: 1.8, paddingHorizontal: 4 },
  change: { flex: 1, alignItems: 'center' },
  // fixed line heights, or the scripts and digits of the two columns would stand at different heights
  first: { lineHeight: 22 },
  second: { lineHeight: 18 },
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
