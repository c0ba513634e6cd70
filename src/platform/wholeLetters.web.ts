import type { TextStyle } from 'react-native';

/** For texts of one line: browsers else cut off what hangs below the line, such as the tail of "ج". */
export const wholeLetters = { overflowX: 'clip', overflowY: 'visible' } as TextStyle;
