/*
 * Topic icons on a Tile, made of plain paths and scaled-down shared shapes. Some fix a tint after
 * the spread, which a caller therefore cannot change; the others leave it to props and Tile.
 */
import { Circle, G, Path, Rect } from '@/platform/svg';

import type { IconProps } from '../icon';
import { ink } from './ink';
import { Candle, Coin, Glimmer, Placed } from './shapes';
import { Tile } from './Tile';

/**
 * The grid's ends at 8.5 and 31.5 follow from the disc, 20 ± 11.5, and must change with it.
 */
export const Market_view = (props: IconProps) => (
  <Tile {...props}>
    <Circle cx={20} cy={20} r={11.5} fill={ink.teal} />
    <G stroke={ink.pale} strokeWidth={1.2} opacity={0.8}>
      <Path d="M8.5 20H31.5M20 8.5V31.5" />
      <Path d="M20 8.5C13.5 14 13.5 26 20 31.5C26.5 26 26.5 14 20 8.5Z" />
    </G>
    <Coin x={28.5} y={27.5} scale={0.3} />
  </Tile>
);

/**
 * The pages mirror each other around x 20 and share the fold from y 13 to 30.5.
 */
export const Basic = (props: IconProps) => (
  <Tile {...props} tint={ink.gold}>
    <Path d="M20 13C17 10.5 12.5 10 8.5 10.5V28C12.5 27.5 17 28 20 30.5Z" fill={ink.teal} />
    <Path d="M20 13C23 10.5 27.5 10 31.5 10.5V28C27.5 27.5 23 28 20 30.5Z" fill={ink.deep} />
    <Path
      d="M12 15.5C14 15.4 15.5 15.8 17 16.5M12 20C14 19.9 15.5 20.3 17 21"
      stroke={ink.pale}
      strokeWidth={1.6}
      strokeLinecap="round"
    />
    <Path d="M24 9.8L28.5 9.7V19L26.2 17L24 19.3Z" fill={ink.gold} />
  </Tile>
);

export const Newbie = (props: IconProps) => (
  <Tile {...props}>
    <Path
      d="M20 7.5A9.5 9.5 0 0 0 14.5 24.8C15.6 25.7 16 26.5 16 27.5H24C24 26.5 24.4 25.7 25.5 24.8A9.5 9.5 0 0 0 20 7.5Z"
      fill={ink.gold}
    />
    <Path
      d="M17 17.5L20 20L23 17.5M20 20V27"
      stroke={ink.amber}
      strokeWidth={1.7}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Rect x={16} y={28.5} width={8} height={2.4} rx={1.2} fill={ink.teal} />
    <Rect x={17.5} y={31.8} width={5} height={2.2} rx={1.1} fill={ink.deep} />
    <Path d="M14 14.5A6.5 6.5 0 0 1 17.5 10.8" stroke={ink.cream} strokeWidth={1.8} strokeLinecap="round" />
  </Tile>
);

/**
 * The candles are laid out around 0, 0 and shrunk together, wicks included: the right one stands
 * at 20 + 17 × 0.52 = 28.84.
 */
export const Large = (props: IconProps) => (
  <Tile {...props} tint={ink.coral}>
    <Placed x={20} y={20} scale={0.52}>
      <Candle x={-17} y={6} height={16} />
      <Candle x={0} y={-3} height={26} falls />
      <Candle x={17} y={-4} height={30} />
    </Placed>
  </Tile>
);

/**
 * All eight rays run from about 11.5 to 14 units from the middle; on the diagonals that is 8.1 ×
 * √2 and 9.9 × √2. The coin's face, with a radius of about 9, stays inside them.
 */
export const Bigbang = (props: IconProps) => (
  <Tile {...props} tint={ink.gold}>
    <G stroke={ink.amber} strokeWidth={2.2} strokeLinecap="round">
      <Path d="M20 6V8.5M20 31.5V34M6 20H8.5M31.5 20H34M10.1 10.1L11.9 11.9M28.1 28.1L29.9 29.9M29.9 10.1L28.1 11.9M11.9 28.1L10.1 29.9" />
    </G>
    <Coin x={20} y={20} scale={0.42} />
  </Tile>
);

/**
 * The second quotation mark is the first moved 8 to the right, so both need the same edits.
 */
export const Testimonials = (props: IconProps) => (
  <Tile {...props}>
    <Path
      d="M12 9H28A5 5 0 0 1 33 14V22A5 5 0 0 1 28 27H20L13.5 32.5V27H12A5 5 0 0 1 7 22V14A5 5 0 0 1 12 9Z"
      fill={ink.teal}
    />
    <Path
      d="M18 14C15.5 14.5 14 16.5 14 19V22H18.5V18H16.5C16.6 17 17.2 16.2 18 15.8ZM26 14C23.5 14.5 22 16.5 22 19V22H26.5V18H24.5C24.6 17 25.2 16.2 26 15.8Z"
      fill={ink.pale}
    />
    <Glimmer x={31.5} y={9.5} scale={0.55} />
  </Tile>
);
