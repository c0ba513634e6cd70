import { StyleSheet } from 'react-native';

import { LayoutConstants } from '@/ui/layout/constants';

export const COIN_PAIR_ROW_HEIGHT = LayoutConstants.COIN_ITEM_HEIGHT;

/** The columns of the header, the rows and their skeletons. */
export const pairColumns = StyleSheet.create({
  row: {
    height: COIN_PAIR_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 14,
    borderBottomWidth: 1,
  },
  identity: { flex: 1.45, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 10 },
  names: { flex: 1, minWidth: 0, gap: 2 },
  price: { flex: 1, minWidth: 0, gap: 2 },
  buy: { width: 56 },
});
