import type { TextStyle } from 'react-native';

/**
 * For texts of one line: browsers else cut off what hangs below the line, such as the tail of "ج". A text that is
 * clipped keeps its full width beside others unless it may lose it.
 */
export const wholeLetters = { overflowX: 'clip', overflowY: 'visible', minWidth: 0 } as TextStyle;
