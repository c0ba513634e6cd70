import { StyleSheet } from 'react-native';

import { LayoutConstants } from '@/ui/layout/constants';

/** The columns of the plain coin row and of its placeholder. Left to right in both languages. */
export const classicColumns = StyleSheet.create({
  row: { width: '100%', height: LayoutConstants.COIN_ITEM_HEIGHT, paddingHorizontal: 20 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  // four digits
  rank: { flex: 0.2, minWidth: 24 },
  identity: { flex: 3, flexDirection: 'row', alignItems: 'center', gap: 7, paddingRight: 10 },
  price: { flex: 2.5 },
  first: { lineHeight: 22 },
  second: { lineHeight: 18 },
  change: { flex: 1.2, alignItems: 'center' },
  last: { flex: 0.8, height: '100%', alignItems: 'flex-end', justifyContent: 'center' },
});
