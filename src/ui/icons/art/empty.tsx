/*
 * Draws the illustrations for empty lists, coins, alerts, portfolios and watchlists, and one of a
 * calculator. They are built on `Scene` from shared shapes such as cards and coins, with their own
 * paths in between. Places are fixed numbers in the 200 unit square, and the order of the elements
 * decides what lies in front.
 */
import { Circle, G, Path, Rect } from '@/platform/svg';

import type { IconProps } from '../icon';
import { ink } from './ink';
import { Scene } from './Scene';
import { Badge, Bell, Candle, Card, Coin, Glimmer, Line, Pile, Star } from './shapes';

/**
 * Each row hangs on its `y`: the circle is centred 6 below it and the second line starts 9 below.
 * The handle begins 18 right of and 18 below the lens centre, about 25.5 away, so the ring, of
 * radius 25 and drawn later, covers the joint. The glass is a separate, half clear circle that
 * lets the list show through.
 */
export const EmptyList = (props: IconProps) => (
  <Scene {...props}>
    <Card x={66} y={36} width={86} height={104} rotation={7} />
    <Card x={44} y={44} width={92} height={110}>
      {[16, 44, 72].map((y) => (
        <G key={y}>
          <Circle cx={19} cy={y + 6} r={8} fill={ink.mint} opacity={0.35} />
          <Line x={34} y={y} width={42} strong />
          <Line x={34} y={y + 9} width={26} />
        </G>
      ))}
    </Card>
    <Path d="M148 148L165 165" stroke={ink.amber} strokeWidth={12} strokeLinecap="round" />
    <Circle cx={130} cy={130} r={25} fill={ink.pale} opacity={0.55} />
    <Circle cx={130} cy={130} r={25} stroke={ink.gold} strokeWidth={7} />
    <Path d="M116 128A15 15 0 0 1 127 116" stroke="#FFFFFF" strokeWidth={4} strokeLinecap="round" />
    <Glimmer x={168} y={92} />
    <Glimmer x={30} y={66} scale={0.7} fill={ink.mint} />
  </Scene>
);

/**
 * The dotted line goes on where the candles stop. Its dashes are 1 long, but round ends add 3.4,
 * so they look like dots of 4.4 with gaps of 3.6.
 */
export const EmptyCoins = (props: IconProps) => (
  <Scene {...props}>
    <Card x={34} y={50} width={132} height={92}>
      <Path d="M14 24H118M14 46H118M14 68H118" stroke={ink.teal} strokeWidth={1.4} opacity={0.2} />
      <Candle x={26} y={58} height={18} />
      <Candle x={46} y={48} height={24} />
      <Candle x={66} y={54} height={16} falls />
      <Path
        d="M82 50L94 38L106 44L118 28"
        stroke={ink.teal}
        strokeWidth={3.4}
        strokeDasharray="1 7"
        strokeLinecap="round"
      />
    </Card>
    <Coin x={58} y={146} />
    <Badge x={154} y={140} sign="alert" fill={ink.coral} scale={1.25} />
    <Glimmer x={44} y={34} scale={0.8} fill={ink.mint} />
    <Glimmer x={170} y={44} />
  </Scene>
);

/**
 * The sound waves mirror each other about x = 100, where the bell hangs: 52 faces 148 and 38 faces
 * 162. The curve climbs from 80 to 50 at its right end and so crosses the dashed level at 78.
 */
export const EmptyAlert = (props: IconProps) => (
  <Scene {...props}>
    <Path
      d="M26 140C52 138 58 112 82 114C106 116 112 84 136 80C154 77 162 62 174 50"
      stroke={ink.teal}
      strokeWidth={5}
      strokeLinecap="round"
      opacity={0.45}
    />
    <Path d="M30 78H170" stroke={ink.coral} strokeWidth={3} strokeDasharray="2 8" strokeLinecap="round" />
    <Path
      d="M52 74C52 62 56 53 64 46M148 74C148 62 144 53 136 46"
      stroke={ink.amber}
      strokeWidth={4.5}
      strokeLinecap="round"
    />
    <Path
      d="M38 74C38 57 44 45 54 36M162 74C162 57 156 45 146 36"
      stroke={ink.amber}
      strokeWidth={4.5}
      strokeLinecap="round"
      opacity={0.45}
    />
    <Bell x={100} y={96} scale={1.45} />
    <Coin x={148} y={140} metal="teal" scale={0.9} />
    <Glimmer x={44} y={116} fill={ink.mint} />
  </Scene>
);

/**
 * The coins come before the wallet, so what reaches below its edge is hidden and they seem to
 * stick out of it. The stitches keep 10 units from both sides, and the clasp ends at 170, 8 beyond
 * the wallet's right side at 162.
 */
export const PortfolioEmpty = (props: IconProps) => (
  <Scene {...props}>
    <Coin x={76} y={56} rotation={-12} />
    <Coin x={118} y={44} metal="teal" scale={0.8} rotation={10} />
    <Rect x={38} y={80} width={126} height={86} rx={16} fill={ink.deep} opacity={0.18} />
    <Path d="M34 88C34 79 41 72 50 72H140C148 72 154 78 154 86V96H34Z" fill={ink.deep} />
    <Rect x={34} y={80} width={128} height={82} rx={15} fill={ink.teal} />
    <Path d="M44 92H152" stroke={ink.pale} strokeWidth={2} strokeDasharray="5 5" opacity={0.6} />
    <Rect x={122} y={106} width={48} height={32} rx={12} fill={ink.deep} />
    <Circle cx={138} cy={122} r={7} fill={ink.gold} />
    <Path
      d="M50 144L68 128L82 136L104 114"
      stroke={ink.pale}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Glimmer x={160} y={56} />
    <Glimmer x={40} y={48} scale={0.8} fill={ink.mint} />
  </Scene>
);

/**
 * The index shifts each card 5 to the right, to 36, 41 and 46, and singles out the middle one with
 * a teal coin and a coral line. As y grows downwards, its line from 13 to 23 falls, while the
 * others, from 23 to 10, rise.
 */
export const WatchlistFirst = (props: IconProps) => (
  <Scene {...props}>
    {[40, 82, 124].map((y, i) => (
      <Card key={y} x={36 + i * 5} y={y} width={118} height={34} radius={10}>
        <Coin x={19} y={17} scale={0.46} metal={i === 1 ? 'teal' : 'gold'} />
        <Line x={36} y={10} width={28} strong />
        <Line x={36} y={19} width={18} />
        <Path
          d={i === 1 ? 'M78 13L86 20L94 16L106 23' : 'M78 23L86 16L94 19L106 10'}
          stroke={i === 1 ? ink.coral : ink.teal}
          strokeWidth={3}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Card>
    ))}
    <Star x={152} y={56} scale={1.3} rotation={12} />
    <Glimmer x={174} y={96} scale={0.8} fill={ink.mint} />
  </Scene>
);

/**
 * The star is centred at y = 78, above the card's top edge at 88, and is drawn after it, so it
 * overlaps the edge instead of being cut by it. The card's own lines start lower to leave it room.
 */
export const WatchlistAdded = (props: IconProps) => (
  <Scene {...props}>
    <Card x={40} y={88} width={120} height={62}>
      <Line x={18} y={36} width={50} strong />
      <Line x={18} y={46} width={34} />
      <Path
        d="M78 46L88 38L96 42L106 30"
        stroke={ink.teal}
        strokeWidth={3.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Card>
    <Star x={100} y={78} scale={1.9} />
    <Badge x={150} y={146} sign="check" scale={1.2} />
    <Glimmer x={44} y={54} />
    <Glimmer x={160} y={52} fill={ink.mint} />
    <Circle cx={58} cy={34} r={4} fill={ink.mint} />
    <Circle cx={142} cy={30} r={3.5} fill={ink.coral} />
  </Scene>
);

/**
 * Keys are 20 wide and 24 apart, so three columns span 58 to 126, just like the display above. The
 * column at 106 is gold. Using `x` as the React key in every row works because each row is an
 * array of its own, and keys need to differ only within one array.
 */
export const CalLight = (props: IconProps) => (
  <Scene {...props}>
    <Rect x={52} y={38} width={88} height={130} rx={16} fill={ink.deep} opacity={0.18} />
    <Rect x={48} y={32} width={88} height={130} rx={16} fill={ink.deep} />
    <Rect x={58} y={43} width={68} height={32} rx={8} fill={ink.pale} />
    <Path
      d="M66 66L78 58L88 62L102 51"
      stroke={ink.deep}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    {[86, 106, 126].map((y) =>
      [58, 82, 106].map((x) => (
        <Rect key={x} x={x} y={y} width={20} height={15} rx={5} fill={x === 106 ? ink.gold : ink.teal} />
      )),
    )}
    <Pile x={156} y={164} coins={4} />
    <Coin x={40} y={146} metal="teal" scale={0.9} />
    <Glimmer x={158} y={62} />
    <Glimmer x={32} y={70} scale={0.8} fill={ink.mint} />
  </Scene>
);
