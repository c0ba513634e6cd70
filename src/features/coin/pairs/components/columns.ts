import { StyleSheet } from 'react-native';

import { LayoutConstants } from '@/ui/layout/constants';

export const COIN_PAIR_ROW_HEIGHT = LayoutConstants.COIN_ITEM_HEIGHT;

/** The columns of the header, the rows and their skeletons. The last is a button's or a volume's. */
export const pairColumns = StyleSheet.create({
  row: {
    height: COIN_PAIR_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 20,
    borderBottomWidth: 1,
  },
  identity: { flex: 1.45, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 10 },
  names: { flex: 1, minWidth: 0, gap: 2 },
  price: { flex: 1, minWidth: 0, gap: 2 },
  buy: { width: 56 },
  volume: { flex: 1.05, minWidth: 0, gap: 2, alignItems: 'flex-end' },
});
