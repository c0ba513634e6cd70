import { StyleSheet } from 'react-native';

export const CHOOSE_ITEM_HEIGHT = 72;

/** The frame that an asset's card shares with its placeholder. */
export const chooseCard = StyleSheet.create({
  frame: {
    flex: 1,
    minHeight: CHOOSE_ITEM_HEIGHT,
    padding: 12,
    gap: 10,
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 10,
  },
});
