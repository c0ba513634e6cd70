import { StyleSheet } from 'react-native';

import { LayoutConstants } from '@/ui/layout/constants';

/** The columns of the header, the rows and their skeletons. */
export const pairColumns = StyleSheet.create({
  row: {
    height: LayoutConstants.COIN_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 20,
    borderBottomWidth: 1,
  },
  identity: { flex: 1.4, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 10 },
  names: { flex: 1, minWidth: 0, gap: 2 },
  price: { flex: 1, minWidth: 0, gap: 2 },
  volume: { flex: 1.05, minWidth: 0, gap: 2, alignItems: 'flex-end' },
});
