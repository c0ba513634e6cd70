import type { SvgProps } from 'react-native-svg';

import { useTheme } from '@/core/theme/theme';
import { Path, Svg } from '@/platform/svg';

/** One path, because most rows of the app's lists show the sign. */
const drawing = [
  'M3 6.3C2.6 9.5 4 10.9 6.5 10.9S10.4 9.5 10 6.3',
  'M2.2 13.65V17.2C2.2 18.9 3 19.7 4.7 19.7H6.9',
  'M7.05 19.7A2.05 2.05 0 1 0 5 17.65C5 18.8 5.9 19.7 7.05 19.7',
  'M22 15.6V16.5C22 18.1 21.2 18.9 19.6 18.9H16.5',
  'M16.5 18.9H14.4A2.1 2.1 0 1 1 16.5 16.8V17.5C16.5 20.3 14.4 22.05 11.15 22.05',
  // the dots: strokes so short that only their round ends show
  'M6.42 3.55h.16M18.77 12.75h.16M21.87 12.75h.16',
].join('');

/** The sign of the Toman, drawn like the short form that is written by hand. */
export const TomanSymbol = (props: SvgProps) => (
  <Svg viewBox="0 0 24 24" fill="none" {...props}>
    <Path d={drawing} stroke="currentColor" strokeWidth={1.65} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);

export const ThemedSymbol = (props: SvgProps) => <TomanSymbol color={useTheme().color.COLOR_TEXT_500} {...props} />;
