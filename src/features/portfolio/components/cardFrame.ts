import { StyleSheet } from 'react-native';

/** The measures of an asset's card, which its placeholder shares. */
export const CARD_HEIGHT = 170;
export const CARD_GAP = 10;

export const cardFrame = StyleSheet.create({
  card: { height: CARD_HEIGHT, marginBottom: CARD_GAP, borderWidth: 1, borderRadius: 12 },
  identity: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 72,
    paddingLeft: 14,
    paddingRight: 44,
    gap: 10,
    borderBottomWidth: 1,
  },
  figures: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: 14, paddingVertical: 4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
});
