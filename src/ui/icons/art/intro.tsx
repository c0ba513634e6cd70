/*
 * Six square scenes, each built from the shared shapes inside a Scene that receives the caller's
 * props. Children of Phone and Card use coordinates counted from the upper left corner of that
 * shape, while everything else is placed in the scene's own. Later elements cover earlier ones,
 * which is how cards lie over phones and how badges and people hide the ends of lines and tails.
 */
import { Circle, G, Path, Rect } from '@/platform/svg';

import type { IconProps } from '../icon';
import { ink } from './ink';
import { Scene } from './Scene';
import { Badge, Bell, Candle, Card, Coin, Glimmer, Line, Person, Phone, Pile, Star } from './shapes';

/**
 * The chart curve is written twice, once closed down to y 96 as a pale area and once open as the
 * stroke, so both must change together; the gold dot sits on its joint at 54, 48. In the two rows
 * y is also the key and picks the colour: moving the first row means changing the comparison with
 * 106 too.
 */
export const Intro1 = (props: IconProps) => (
  <Scene {...props}>
    <Phone x={62} y={30}>
      <Line x={10} y={18} width={26} />
      <Line x={10} y={27} width={40} strong />
      <Path d="M0 78C12 76 16 60 28 62C40 64 44 50 54 48C64 46 68 40 76 36V96H0Z" fill={ink.mint} opacity={0.25} />
      <Path
        d="M0 78C12 76 16 60 28 62C40 64 44 50 54 48C64 46 68 40 76 36"
        stroke={ink.teal}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Circle cx={54} cy={48} r={5} fill={ink.gold} />
      {[106, 122].map((y) => (
        <G key={y}>
          <Circle cx={15} cy={y + 3} r={5} fill={y === 106 ? ink.gold : ink.teal} />
          <Line x={25} y={y} width={20} />
          <Line x={54} y={y} width={14} strong />
        </G>
      ))}
    </Phone>
    <Coin x={44} y={70} scale={1.15} rotation={-10} />
    <Coin x={160} y={132} metal="teal" rotation={8} />
    <Bell x={158} y={62} scale={0.7} rotation={14} />
    <Pile x={38} y={164} coins={2} scale={0.9} />
    <Glimmer x={30} y={108} fill={ink.mint} />
    <Glimmer x={172} y={96} scale={0.8} />
  </Scene>
);

/**
 * The white bubble's tail is a child of the card, so it moves along with it, and being painted
 * after the card's outline it covers the edge where the two meet. Its tip lies at 66 - 9 = 57, 30
 * + 53 = 83, under the person drawn later. The teal bubble is a single path with its tail
 * included, since Card can only fill with currentColor.
 */
export const Ideas = (props: IconProps) => (
  <Scene {...props}>
    <Card x={66} y={30} width={104} height={70} radius={16}>
      <Path d="M2 40L-9 53L12 56Z" fill="currentColor" />
      <Candle x={22} y={40} height={14} />
      <Candle x={40} y={34} height={18} />
      <Candle x={58} y={38} height={12} falls />
      <Path
        d="M70 44L79 34L86 39L95 27"
        stroke={ink.teal}
        strokeWidth={3.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Card>
    <Path
      d="M44 108H104A14 14 0 0 1 118 122V138A14 14 0 0 1 104 152H102L106 166L86 152H44A14 14 0 0 1 30 138V122A14 14 0 0 1 44 108Z"
      fill={ink.teal}
    />
    <Rect x={44} y={121} width={52} height={6} rx={3} fill={ink.pale} />
    <Rect x={44} y={133} width={34} height={6} rx={3} fill={ink.pale} opacity={0.6} />
    <Person x={44} y={78} scale={0.95} fill={ink.amber} />
    <Person x={148} y={146} fill={ink.deep} />
    <Badge x={166} y={94} sign="plus" fill={ink.gold} scale={0.9} />
    <Glimmer x={40} y={38} />
    <Glimmer x={176} y={122} scale={0.7} fill={ink.mint} />
  </Scene>
);

/**
 * Both ring arcs have radius 24 around 44, 50 and take their width of 13 from the group; their
 * flat ends leave the gaps between the parts. Each bar is a pair of x and height, and y is 90 -
 * height so that all stand on one base: a height of 42 starts at y 48. The x values serve as keys
 * and must differ, and 114 marks the gold bar.
 */
export const Portfolios = (props: IconProps) => (
  <Scene {...props}>
    <Card x={30} y={44} width={140} height={104} radius={14}>
      <G strokeWidth={13}>
        <Path d="M44 26A24 24 0 1 1 20.6 55.3" stroke={ink.teal} />
        <Path d="M20 46.5A24 24 0 0 1 37.5 26.9" stroke={ink.gold} />
      </G>
      <Circle cx={44} cy={50} r={7} fill={ink.mint} opacity={0.4} />
      <Line x={84} y={24} width={40} strong />
      <Line x={84} y={34} width={26} />
      {[
        [86, 20],
        [100, 30],
        [114, 42],
      ].map(([x = 0, height = 0]) => (
        <Rect key={x} x={x} y={90 - height} width={10} height={height} rx={3} fill={x === 114 ? ink.gold : ink.teal} />
      ))}
      <Line x={20} y={88} width={48} />
    </Card>
    <Pile x={56} y={168} coins={3} />
    <Pile x={100} y={168} coins={1} metal="teal" />
    <Badge x={160} y={48} sign="check" scale={1.1} />
    <Glimmer x={38} y={30} />
    <Glimmer x={150} y={166} fill={ink.mint} />
  </Scene>
);

/**
 * Coins alternate by index, gold for rows 0 and 2, teal for 1 and 3, and row 2 alone has the pale
 * star. The tilted card comes after the phone and covers much of the second row but leaves its
 * star in view. It turns around its upper left corner, so -5 degrees lifts its right end by about
 * 88 × sin 5° = 7.7.
 */
export const WatchLight = (props: IconProps) => (
  <Scene {...props}>
    <Phone x={62} y={30}>
      {[20, 50, 80, 110].map((y, i) => (
        <G key={y}>
          <Coin x={15} y={y + 6} scale={0.34} metal={i % 2 ? 'teal' : 'gold'} />
          <Line x={28} y={y} width={18} strong />
          <Line x={28} y={y + 8} width={12} />
          <Star x={64} y={y + 6} scale={0.3} fill={i === 2 ? ink.pale : ink.gold} />
        </G>
      ))}
    </Phone>
    <Card x={20} y={74} width={88} height={34} radius={10} rotation={-5}>
      <Coin x={18} y={17} scale={0.5} metal="teal" />
      <Path
        d="M38 22L48 15L56 19L72 9"
        stroke={ink.teal}
        strokeWidth={3.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Card>
    <Star x={156} y={62} scale={1.15} rotation={12} />
    <Coin x={158} y={140} />
    <Glimmer x={38} y={50} fill={ink.mint} />
    <Glimmer x={36} y={140} />
  </Scene>
);

/**
 * The dashes are 1 long with gaps of 9, and round caps turn them into dots 10 apart. The spokes
 * come first so that the middle person and the four outer shapes hide their ends; moving an outer
 * shape means moving its spoke's end as well.
 */
export const WelcomeIntro = (props: IconProps) => (
  <Scene {...props}>
    <Path
      d="M100 104L46 62M100 104L156 66M100 104L44 142M100 104L154 146"
      stroke={ink.teal}
      strokeWidth={3.5}
      strokeDasharray="1 9"
      strokeLinecap="round"
    />
    <Circle cx={100} cy={102} r={45} fill={ink.mint} opacity={0.25} />
    <Person x={100} y={102} scale={1.55} />
    <Person x={44} y={60} fill={ink.amber} />
    <Bell x={158} y={62} scale={0.68} rotation={10} />
    <Coin x={156} y={148} />
    <Star x={44} y={144} scale={0.85} rotation={-10} />
    <Badge x={128} y={126} sign="plus" fill={ink.gold} />
    <Glimmer x={100} y={34} />
    <Glimmer x={98} y={168} scale={0.8} fill={ink.mint} />
  </Scene>
);

/**
 * The globe has radius 52 around 94, 102, and the grid is fitted to it by hand. At 26 above or
 * below the middle the half width is √(52² - 26²) ≈ 45, so those lines run 44 to each side, from
 * 50 to 138. The card's tail starts at y 41, one unit inside its height of 42, to cover the
 * outline there.
 */
export const Language = (props: IconProps) => (
  <Scene {...props}>
    <Circle cx={96} cy={108} r={52} fill={ink.deep} opacity={0.18} />
    <Circle cx={94} cy={102} r={52} fill={ink.teal} />
    <Path d="M94 50A52 52 0 0 1 94 154C122 132 122 72 94 50Z" fill={ink.deep} opacity={0.35} />
    <G stroke={ink.pale} strokeWidth={3} opacity={0.75}>
      <Path d="M42 102H146M50 76H138M50 128H138M94 50V154" />
      <Path d="M94 50C66 74 66 130 94 154C122 130 122 74 94 50Z" />
    </G>
    <Card x={112} y={32} width={62} height={42} radius={14}>
      <Path d="M14 41L10 54L28 41Z" fill="currentColor" />
      {[17, 31, 45].map((x) => (
        <Circle key={x} cx={x} cy={21} r={4.5} fill={ink.gold} />
      ))}
    </Card>
    <Path
      d="M36 126H74A13 13 0 0 1 87 139V149A13 13 0 0 1 74 162H72L76 175L56 162H36A13 13 0 0 1 23 149V139A13 13 0 0 1 36 126Z"
      fill={ink.gold}
    />
    <Path d="M38 140H72M38 149H58" stroke={ink.cream} strokeWidth={5} strokeLinecap="round" />
    <Glimmer x={40} y={52} />
    <Glimmer x={162} y={128} fill={ink.mint} />
  </Scene>
);
