import type { TextStyle } from 'react-native';

/** Phones draw letters beyond the edge of their line. */
export const wholeLetters: TextStyle = {};
