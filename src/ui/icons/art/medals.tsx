/*
 * Two small award icons on a 24 unit grid. The default size and viewBox come before the spread, so
 * a caller's own values replace them.
 */
import { Circle, Path, Rect } from '@/platform/svg';

import { Artwork } from '../Artwork';
import type { IconProps } from '../icon';
import { ink } from './ink';

/**
 * The bowl is painted over the inner ends of the handles, and the foot, starting at 17.8, over the
 * end of the stem at 18.
 */
export const Cup = (props: IconProps) => (
  <Artwork width={24} height={24} viewBox="0 0 24 24" {...props}>
    <Path
      d="M7 5H3.5C3.5 9 5 11.5 8 12M17 5H20.5C20.5 9 19 11.5 16 12"
      stroke={ink.amber}
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <Path d="M6.5 2.5H17.5V9C17.5 12.5 15 15 12 15C9 15 6.5 12.5 6.5 9Z" fill={ink.gold} />
    <Path d="M13.5 2.5H17.5V9C17.5 12.5 15 15 12 15C13.5 12 13.5 6 13.5 2.5Z" fill={ink.amber} opacity={0.5} />
    <Path d="M11 14.5H13V18H11Z" fill={ink.amber} />
    <Rect x={7} y={17.8} width={10} height={4} rx={1.5} fill={ink.teal} />
  </Artwork>
);

/**
 * A stroke in the fill's own gold rounds the corners and adds 0.8 on each side; the band then
 * covers the lower edge.
 */
export const Crown = (props: IconProps) => (
  <Artwork width={24} height={24} viewBox="0 0 24 24" {...props}>
    <Path
      d="M3 7.5L8 12L12 4.5L16 12L21 7.5L19.3 18H4.7Z"
      fill={ink.gold}
      stroke={ink.gold}
      strokeWidth={1.6}
      strokeLinejoin="round"
    />
    <Path d="M4.6 17.3H19.4L19 20A1 1 0 0 1 18 20.8H6A1 1 0 0 1 5 20Z" fill={ink.amber} />
    <Circle cx={12} cy={4} r={1.9} fill={ink.amber} />
    <Circle cx={2.9} cy={7.2} r={1.6} fill={ink.amber} />
    <Circle cx={21.1} cy={7.2} r={1.6} fill={ink.amber} />
    <Circle cx={12} cy={14} r={1.7} fill={ink.teal} />
  </Artwork>
);
