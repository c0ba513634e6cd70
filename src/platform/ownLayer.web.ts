import type { ViewStyle } from 'react-native';

/** Browsers else join what floats above a page to one layer, and ask the app about every scroll below it. */
export const ownLayer = { willChange: 'transform' } as ViewStyle;
