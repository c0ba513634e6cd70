import type { ViewStyle } from 'react-native';

/** For a frame along which pages slide. */
export const clipped: ViewStyle = { overflow: 'hidden' };
