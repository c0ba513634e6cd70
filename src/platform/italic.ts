import type { TextStyle } from 'react-native';

export const italicStyle: TextStyle = { fontStyle: 'italic' };
