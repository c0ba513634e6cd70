/*
 * Two wide illustrations, each in a light and a dark form. The four exported components pass their
 * props on and add a paper colour, which the drawing takes out of the props and gives to Artwork
 * as color. Cards and badge rings fill with currentColor, so paper is what tells the forms apart,
 * while the ink colours stay the same. Elements are painted in order, so the second post overlaps
 * the first, and badges must follow the people they sit on.
 */
import type { ReactNode } from 'react';

import { Circle, G, Path, Rect } from '@/platform/svg';

import { Artwork } from '../Artwork';
import type { IconProps } from '../icon';
import { ink } from './ink';
import { Badge, Candle, Card, Coin, Glimmer, Line, Person } from './shapes';

/**
 * paper is required here but is not part of what the exported components ask for, as each of them
 * sets it itself.
 */
type Panorama = IconProps & { paper: string };

/**
 * Children are painted last, in the card's own coordinates. The picture reaches down to 26 + 22 ×
 * 0.7 = 41.4 and the lines beside it end at y 33, so a chart needs to stay below them.
 */
const Post = ({ x, y, person, children }: { x: number; y: number; person: string; children: ReactNode }) => (
  <Card x={x} y={y} width={136} height={118} radius={16}>
    <Person x={26} y={26} scale={0.7} fill={person} />
    <Line x={48} y={17} width={44} strong />
    <Line x={48} y={28} width={28} />
    {children}
  </Card>
);

/** People and what they write, 340 by 260. */
const TrendTop = ({ paper, ...props }: Panorama) => (
  <Artwork width={340} height={260} viewBox="0 0 340 260" {...props} color={paper}>
    <Path
      d="M170 18C232 2 300 34 322 92C344 150 310 226 232 240C160 254 62 252 26 196C-8 142 22 66 82 36C112 20 140 26 170 18Z"
      fill={ink.mint}
      opacity={0.14}
    />
    <Post x={42} y={52} person={ink.amber}>
      <Path
        d="M14 96C30 94 34 74 52 76C70 78 76 58 92 60C104 61 112 52 122 46V102H14Z"
        fill={ink.mint}
        opacity={0.25}
      />
      <Path
        d="M14 96C30 94 34 74 52 76C70 78 76 58 92 60C104 61 112 52 122 46"
        stroke={ink.teal}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Post>
    <Post x={162} y={88} person={ink.teal}>
      <Candle x={26} y={80} height={16} />
      <Candle x={46} y={70} height={22} />
      <Candle x={66} y={76} height={14} falls />
      <Candle x={86} y={66} height={24} />
      <Candle x={106} y={58} height={20} />
    </Post>
    <Person x={258} y={56} scale={1.15} fill={ink.deep} />
    <Badge x={280} y={74} sign="plus" fill={ink.gold} scale={0.8} />
    <Person x={76} y={198} scale={1.25} />
    <Badge x={100} y={218} sign="check" fill={ink.gold} scale={0.85} />
    <Coin x={304} y={186} rotation={10} />
    <Coin x={150} y={40} metal="teal" scale={0.75} rotation={-10} />
    <Glimmer x={204} y={54} />
    <Glimmer x={34} y={152} fill={ink.mint} />
    <Glimmer x={140} y={222} scale={0.8} />
  </Artwork>
);

/** People who follow each other, 340 by 104. */
const TrendBottom = ({ paper, ...props }: Panorama) => (
  <Artwork width={340} height={104} viewBox="0 0 340 104" {...props} color={paper}>
    <Rect x={20} y={22} width={300} height={64} rx={32} fill={ink.mint} opacity={0.14} />
    <Path d="M60 54H280" stroke={ink.teal} strokeWidth={3.5} strokeDasharray="1 9" strokeLinecap="round" />
    <G>
      <Person x={58} y={54} fill={ink.deep} />
      <Person x={114} y={54} fill={ink.amber} />
      <Circle cx={170} cy={54} r={37} fill={ink.mint} opacity={0.25} />
      <Person x={170} y={54} scale={1.3} />
      <Person x={226} y={54} fill={ink.amber} />
      <Person x={282} y={54} fill={ink.deep} />
    </G>
    <Badge x={194} y={76} sign="plus" fill={ink.gold} scale={0.8} />
    <Badge x={74} y={70} sign="check" scale={0.6} />
    <Badge x={242} y={70} sign="check" scale={0.6} />
    <Glimmer x={140} y={14} scale={0.8} />
    <Glimmer x={304} y={20} scale={0.8} fill={ink.mint} />
  </Artwork>
);

/**
 * paper stands after the spread, so it wins over anything of that name in props.
 */
export const TrendTopLight = (props: IconProps) => <TrendTop {...props} paper={ink.paper.light} />;
export const TrendTopDark = (props: IconProps) => <TrendTop {...props} paper={ink.paper.dark} />;
/**
 * No card is drawn in this one: paper shows only in the rings of its three badges.
 */
export const TrendBottomLight = (props: IconProps) => <TrendBottom {...props} paper={ink.paper.light} />;
export const TrendBottomDark = (props: IconProps) => <TrendBottom {...props} paper={ink.paper.dark} />;
