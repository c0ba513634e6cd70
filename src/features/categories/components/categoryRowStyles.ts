import { StyleSheet } from 'react-native';

export const PICTURES = 36;
const GAP = 10;
const PERFORMANCE = 86;

/** Shared by the row of a category and its placeholder. */
export const categoryRowStyles = StyleSheet.create({
  row: {
    minHeight: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    paddingVertical: 12,
    borderBottomWidth: 1,
  },
  identity: { flex: 1, gap: 6 },
  performance: { width: PERFORMANCE, gap: 10 },
  bar: { width: 76, height: 3, borderRadius: 2, overflow: 'hidden' },
});
