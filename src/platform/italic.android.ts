import type { TextStyle } from 'react-native';

/** Android slants none of the app's typefaces: it would take its own instead. */
export const italicStyle: TextStyle = {};
