/*
 * Draws the illustrations for signing in, entering a code, signing out, deleting an account and
 * updating. Each one hands its props to `Scene`, which sets the size, the 200 unit square and the
 * paper colour, and puts its own parts on top. SVG paints in order, so a later element covers an
 * earlier one, and moving a line can hide a part.
 */
import { Circle, G, Path, Rect } from '@/platform/svg';

import type { IconProps } from '../icon';
import { ink } from './ink';
import { Scene } from './Scene';
import { Badge, Card, Coin, Glimmer, Line, Person, Phone } from './shapes';

/**
 * The four dots sit on the middle of their field: 62 + 13 / 2 = 68.5. The lock is centred on x =
 * 148, halfway between the ends of its shackle at 132 and 164. The shackle comes first, so the
 * body, which begins at 118, covers its ends at 120.
 */
export const WelcomeAuth = (props: IconProps) => (
  <Scene {...props}>
    <Card x={34} y={48} width={132} height={88} radius={14}>
      <Person x={32} y={34} scale={0.8} />
      <Line x={60} y={24} width={54} strong />
      <Line x={60} y={35} width={34} />
      <Rect x={14} y={62} width={104} height={13} rx={6.5} fill={ink.mint} opacity={0.3} />
      {[26, 40, 54, 68].map((x) => (
        <Circle key={x} cx={x} cy={68.5} r={3} fill={ink.teal} />
      ))}
    </Card>
    <Path d="M132 120V110A16 16 0 0 1 164 110V120" stroke={ink.amber} strokeWidth={8} />
    <Rect x={121} y={118} width={54} height={46} rx={12} fill={ink.gold} />
    <Path d="M148 118H163A12 12 0 0 1 175 130V152A12 12 0 0 1 163 164H148Z" fill={ink.amber} opacity={0.3} />
    <Circle cx={148} cy={137} r={6} fill={ink.deep} />
    <Path d="M148 139V150" stroke={ink.deep} strokeWidth={5} strokeLinecap="round" />
    <Coin x={48} y={148} metal="teal" scale={0.9} />
    <Glimmer x={44} y={34} fill={ink.mint} />
    <Glimmer x={164} y={38} />
  </Scene>
);

/**
 * Cells are 26 wide and 32 apart, which leaves gaps of 6 and a margin of 13 at both ends: 109 + 26
 * + 13 = 148, the card's width. The first three hold a dot at x + 13, the last a cursor.
 */
export const WelcomeOtp = (props: IconProps) => (
  <Scene {...props}>
    <Phone x={62} y={32}>
      <Circle cx={38} cy={38} r={15} fill={ink.mint} opacity={0.3} />
      <Path
        d="M31 38.5L36 43.5L46 33"
        stroke={ink.teal}
        strokeWidth={4.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Line x={18} y={104} width={40} />
      <Rect x={14} y={118} width={48} height={12} rx={6} fill={ink.teal} />
    </Phone>
    <Card x={26} y={90} width={148} height={42} radius={14}>
      {[13, 45, 77, 109].map((x, i) => (
        <G key={x}>
          <Rect x={x} y={8} width={26} height={26} rx={7} fill={ink.mint} opacity={0.25} />
          {i < 3 ? (
            <Circle cx={x + 13} cy={21} r={5} fill={ink.teal} />
          ) : (
            <Path d={`M${x + 13} 14V28`} stroke={ink.gold} strokeWidth={3.4} strokeLinecap="round" />
          )}
        </G>
      ))}
    </Card>
    <Badge x={156} y={58} sign="check" fill={ink.gold} scale={1.1} />
    <Glimmer x={38} y={62} />
    <Glimmer x={164} y={154} fill={ink.mint} />
  </Scene>
);

/**
 * The arrow is drawn twice along one path: 18 wide in the paper colour, then 10 wide in gold,
 * which leaves a rim of 4 on each side against the door. Both paths must stay equal.
 */
export const Signout = (props: IconProps) => (
  <Scene {...props}>
    <Rect x={48} y={32} width={80} height={130} rx={10} fill={ink.deep} />
    <Rect x={56} y={40} width={64} height={122} rx={4} fill={ink.pale} />
    <Path d="M56 40L96 52V161H56Z" fill={ink.teal} />
    <Circle cx={87} cy={112} r={4.5} fill={ink.gold} />
    <Path d="M36 164H152" stroke={ink.deep} strokeWidth={6} strokeLinecap="round" />
    <Path
      d="M112 102H164M148 84L166 102L148 120"
      stroke="currentColor"
      strokeWidth={18}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path
      d="M112 102H164M148 84L166 102L148 120"
      stroke={ink.gold}
      strokeWidth={10}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Glimmer x={152} y={50} />
    <Glimmer x={32} y={78} fill={ink.mint} />
  </Scene>
);

/**
 * The bin's body, handle and lid share the centre x = 147. The lid begins at 106 and is drawn
 * last, so it hides the handle's ends at 108.
 */
export const DeleteAccount = (props: IconProps) => (
  <Scene {...props}>
    <Card x={38} y={46} width={112} height={100} radius={14}>
      <Person x={56} y={38} scale={1.1} />
      <Line x={30} y={70} width={52} strong />
      <Line x={40} y={81} width={32} />
    </Card>
    <Path d="M124 118H170L166 160A10 10 0 0 1 156 169H138A10 10 0 0 1 128 160Z" fill={ink.coral} />
    <Path d="M140 130L141 156M154 130L153 156" stroke="#FFFFFF" strokeWidth={4} strokeLinecap="round" opacity={0.8} />
    <Path d="M139 108V103A5 5 0 0 1 144 98H150A5 5 0 0 1 155 103V108" stroke={ink.coral} strokeWidth={5} />
    <Rect x={117} y={106} width={60} height={12} rx={6} fill={ink.coral} />
    <Glimmer x={164} y={64} />
    <Glimmer x={34} y={160} fill={ink.mint} />
  </Scene>
);

/**
 * Everything turns about (100, 99), the centre of the square and the coin. The second arc and
 * arrowhead are the first ones turned by half: a point (x, y) becomes (200 - x, 198 - y), so (160,
 * 84) gives (40, 114). Move one and the other has to follow.
 */
export const Update = (props: IconProps) => (
  <Scene {...props}>
    <G strokeWidth={9} strokeLinecap="round">
      <Path d="M43.6 78.5A60 60 0 0 1 151 67.5" stroke={ink.gold} />
      <Path d="M156.4 119.5A60 60 0 0 1 49 130.5" stroke={ink.amber} />
    </G>
    <G strokeWidth={5} strokeLinejoin="round">
      <Path d="M160 84L163 62L141 74Z" fill={ink.gold} stroke={ink.gold} />
      <Path d="M40 114L37 136L59 124Z" fill={ink.amber} stroke={ink.amber} />
    </G>
    <Rect x={67} y={72} width={72} height={70} rx={20} fill={ink.deep} opacity={0.2} />
    <Rect x={64} y={63} width={72} height={72} rx={20} fill={ink.teal} />
    <Path
      d="M116 63A20 20 0 0 1 136 83V115A20 20 0 0 1 116 135H86C112 126 124 96 116 63Z"
      fill={ink.deep}
      opacity={0.4}
    />
    <Coin x={100} y={99} scale={1.1} />
    <Glimmer x={34} y={58} scale={0.8} fill={ink.mint} />
    <Glimmer x={164} y={40} />
  </Scene>
);
