import type { ViewStyle } from 'react-native';

/** The phone's own compositor needs no hint. */
export const ownLayer: ViewStyle = {};
