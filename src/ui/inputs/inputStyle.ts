import type { TextStyle } from 'react-native';

import { getFontFamily } from '../text/fontFamily';

/** What all text fields share. The browser's own focus ring is left out: each field stands in a box of its own. */
export const inputStyle: TextStyle = {
  flex: 1,
  minWidth: 0,
  paddingHorizontal: 10,
  fontFamily: getFontFamily(),
  outlineStyle: 'solid',
  outlineWidth: 0,
};
