/*
 * Shortcut icons, each a few plain forms or scaled-down shared shapes on a Tile. Where a tint is
 * given it follows the spread, so props cannot replace it.
 */
import { Circle, G, Path, Rect } from '@/platform/svg';

import type { IconProps } from '../icon';
import { ink } from './ink';
import { Bell, Coin, Star } from './shapes';
import { Tile } from './Tile';

/**
 * The bars start 8 apart and get shorter and paler. The last ends at x 17, just short of the star,
 * whose left tip is at 26 - 21.5 × 0.4 = 17.4.
 */
export const ShortcutWatchlist = (props: IconProps) => (
  <Tile {...props}>
    <Rect x={8} y={10} width={21} height={5} rx={2.5} fill={ink.teal} />
    <Rect x={8} y={18} width={14} height={5} rx={2.5} fill={ink.teal} opacity={0.65} />
    <Rect x={8} y={26} width={9} height={5} rx={2.5} fill={ink.teal} opacity={0.4} />
    <Star x={26} y={24.5} scale={0.4} />
  </Tile>
);

export const ShortcutAlerts = (props: IconProps) => (
  <Tile {...props} tint={ink.gold}>
    <Bell x={19.5} y={20.5} scale={0.37} />
    <Circle cx={28.5} cy={12} r={4.2} fill={ink.teal} />
  </Tile>
);

/**
 * y and height of each bar add up to 31, their common base.
 */
export const ShortcutRoi = (props: IconProps) => (
  <Tile {...props}>
    <Rect x={8} y={23} width={5.5} height={8} rx={2} fill={ink.teal} opacity={0.5} />
    <Rect x={16} y={18} width={5.5} height={13} rx={2} fill={ink.teal} opacity={0.75} />
    <Rect x={24} y={13} width={5.5} height={18} rx={2} fill={ink.teal} />
    <Path
      d="M8.5 16.5L15 11L19 13L27 7.5M22.5 7H27.5V12"
      stroke={ink.gold}
      strokeWidth={2.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Tile>
);

/**
 * The second arrow is the first after a half turn around 20, 20: 25, 9.5 becomes 15, 30.5.
 */
export const ShortcutConverter = (props: IconProps) => (
  <Tile {...props} tint={ink.gold}>
    <Coin x={14.5} y={15} scale={0.33} />
    <Coin x={25.5} y={25} scale={0.33} metal="teal" />
    <G strokeWidth={2.4} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M25 9.5C28.5 9.5 30.5 11.5 30.5 14.5M28.2 12.8L30.5 15L32.8 12.8" stroke={ink.teal} />
      <Path d="M15 30.5C11.5 30.5 9.5 28.5 9.5 25.5M7.2 27.2L9.5 25L11.8 27.2" stroke={ink.amber} />
    </G>
  </Tile>
);

/**
 * The first path covers three quarters, so the darker quarter must be painted over it. The gold
 * one is shifted by 3 to the right and up.
 */
export const ShortcutMarketOverview = (props: IconProps) => (
  <Tile {...props}>
    <Path d="M20 8.5A11.5 11.5 0 1 0 31.5 20H20Z" fill={ink.teal} />
    <Path d="M20 20V31.5A11.5 11.5 0 0 0 31.5 20Z" fill={ink.deep} />
    <Path d="M23 7A10.5 10.5 0 0 1 33 17H23Z" fill={ink.gold} />
  </Tile>
);
