import type { ViewStyle } from 'react-native';

/** Browsers would scroll what is merely hidden into view when it is pressed or gets the focus. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
