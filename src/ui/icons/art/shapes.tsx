/*
 * The building blocks of the illustrations. Each shape except Line is drawn around or from its own
 * origin and handed to Placed, which moves, scales and turns it; placed shapes can be nested, and
 * their transforms then combine. Card, Badge and Phone fill with currentColor, so they depend on
 * the color set by the drawing around them. The tables of metals and signs also supply the types
 * of the props that choose from them.
 */
import type { ReactNode } from 'react';

import { Circle, Ellipse, G, Path, Rect } from '@/platform/svg';

import { ink } from './ink';

/** Where a shape stands: its own centre comes to lie on x, y. */
type Place = { x: number; y: number; scale?: number; rotation?: number };

/**
 * The origin of the children lands on x, y. For Card and Phone that is the upper left corner, so
 * they also turn and grow from there and not from their middle. Stroke widths are scaled along
 * with the rest.
 */
export const Placed = ({ x, y, scale = 1, rotation = 0, children }: Place & { children: ReactNode }) => {
  // Degrees become radians, and the scale is multiplied in here so that one matrix does it all.
  const cos = Math.cos((rotation * Math.PI) / 180) * scale;
  const sin = Math.sin((rotation * Math.PI) / 180) * scale;
  // The order is that of an SVG matrix: a point px, py goes to cos·px - sin·py + x, sin·px +
  // cos·py + y. With y running down, a positive rotation is clockwise: at x 304, y 186 and 10
  // degrees, the point 22, 0 lands near 325.7, 189.8.
  return <G transform={[cos, sin, -sin, cos, x, y]}>{children}</G>;
};

/**
 * A metal added here is at once accepted by both Coin and Pile, and needs all three colours.
 */
const metals = {
  gold: { rim: ink.amber, face: ink.gold, mark: ink.cream },
  teal: { rim: ink.deep, face: ink.teal, mark: ink.pale },
};

/** 44 across. */
export const Coin = ({ metal = 'gold', ...place }: Place & { metal?: keyof typeof metals }) => {
  // The rim's disc lies 3 lower than the face and is barely larger, so it shows as a thick edge
  // below: it ends at 24.5, the face at 21.
  const { rim, face, mark } = metals[metal];
  return (
    <Placed {...place}>
      <Circle cx={0} cy={2.5} r={22} fill={rim} />
      <Circle cx={0} cy={-0.5} r={21.5} fill={face} />
      <Circle cx={0} cy={-0.5} r={15.5} stroke={rim} strokeWidth={2} opacity={0.55} />
      <Path
        d="M-8 3.5C-3 2.5 0 1.5 3 -0.5C5 -2 6.5 -4 7.5 -6.5"
        stroke={mark}
        strokeWidth={3.6}
        strokeLinecap="round"
      />
      <Path d="M-14.5 -10A17.8 17.8 0 0 1 -4 -17.8" stroke={mark} strokeWidth={2.6} strokeLinecap="round" />
    </Placed>
  );
};

/** A pile of lying coins, 44 wide; x, y is the middle of its foot. */
export const Pile = ({ coins, metal = 'gold', ...place }: Place & { coins: number; metal?: keyof typeof metals }) => {
  const { rim, face, mark } = metals[metal];
  // Coins are painted from the bottom up, each 9 higher, so that an upper one covers the lower.
  // Its front edge ends 2 short of the lower face's edge, which leaves a strip of that face in
  // view. With 3 coins the offsets are 0, -9 and -18, and with 0 the group is empty.
  return (
    <Placed {...place}>
      {Array.from({ length: coins }, (_, i) => (
        <Placed key={i} x={0} y={-i * 9}>
          <Path d="M-22 -8V-1A22 7 0 0 0 22 -1V-8Z" fill={rim} />
          <Ellipse cx={0} cy={-8} rx={22} ry={7} fill={face} />
          <Ellipse cx={0} cy={-8} rx={14.5} ry={4} stroke={mark} strokeWidth={1.6} opacity={0.8} />
        </Placed>
      ))}
    </Placed>
  );
};

/** A sheet of paper of any size with its content, laid out from its upper left corner. */
export const Card = ({
  width,
  height,
  radius = 12,
  children,
  ...place
}: Place & { width: number; height: number; radius?: number; children?: ReactNode }) => (
  <Placed {...place}>
    <Rect x={3} y={6} width={width - 6} height={height} rx={radius} fill={ink.deep} opacity={0.16} />
    <Rect width={width} height={height} rx={radius} fill="currentColor" />
    <Rect width={width} height={height} rx={radius} stroke={ink.teal} strokeWidth={1.4} opacity={0.35} />
    {children}
  </Placed>
);

/** A line of writing that says nothing. */
export const Line = ({ x, y, width, strong }: { x: number; y: number; width: number; strong?: boolean }) => (
  <Rect x={x} y={y} width={width} height={5} rx={2.5} fill={ink.teal} opacity={strong ? 0.6 : 0.26} />
);

/** A candle of a price chart; x, y is the middle of its body. */
export const Candle = ({ x, y, height, falls }: { x: number; y: number; height: number; falls?: boolean }) => {
  const paint = falls ? ink.coral : ink.teal;
  // The wick goes 7 beyond the body at both ends, so height is the body's alone: 16 gives a body
  // from -8 to 8 and a wick from -15 to 15, plus its round caps.
  return (
    <Placed x={x} y={y}>
      <Path d={`M0 ${-height / 2 - 7}V${height / 2 + 7}`} stroke={paint} strokeWidth={2.4} strokeLinecap="round" />
      <Rect x={-5.5} y={-height / 2} width={11} height={height} rx={3} fill={paint} />
    </Placed>
  );
};

/** 60 wide, 70 high. */
export const Bell = (place: Place) => (
  <Placed {...place}>
    <Path d="M-9 24A9 9 0 0 0 9 24Z" fill={ink.amber} />
    <Circle cx={0} cy={-31} r={5} fill={ink.amber} />
    <Path
      d="M0 -30C-14 -30 -21 -20 -21 -6C-21 8 -25 13 -29 18C-31 21 -30 25 -26 25H26C30 25 31 21 29 18C25 13 21 8 21 -6C21 -20 14 -30 0 -30Z"
      fill={ink.gold}
    />
    <Path
      d="M6 -29.4C16 -27 21 -18.5 21 -6C21 8 25 13 29 18C31 21 30 25 26 25H12C17 10 14 -16 6 -29.4Z"
      fill={ink.amber}
      opacity={0.45}
    />
    <Path d="M-13 -6C-13 -14 -10 -19.5 -5 -22" stroke={ink.cream} strokeWidth={4} strokeLinecap="round" />
  </Placed>
);

/** 44 across. */
export const Star = ({ fill = ink.gold, ...place }: Place & { fill?: string }) => (
  <Placed {...place}>
    <Path
      d="M0 -19L5.9 -7.2L19 -5.2L9.6 4L11.7 17L0 10.9L-11.7 17L-9.6 4L-19 -5.2L-5.9 -7.2Z"
      fill={fill}
      stroke={fill}
      strokeWidth={5}
      strokeLinejoin="round"
    />
    <Path
      d="M0 -20V11L12.5 18C14 17.5 14 16 13.8 15L12 4.8L20.5 -3.5C21 -5.5 20 -7 18.5 -7.5L7.5 -9.4L2.2 -20Z"
      fill="#000000"
      opacity={0.09}
    />
  </Placed>
);

/**
 * Stroked paths around 0, 0 that have to fit the badge's inner disc of radius 14. The dot of alert
 * is a line only 0.1 long, which the round cap of the 3.6 wide stroke turns into a dot.
 */
const signs = {
  check: 'M-6.5 0.5L-2 5L6.8 -4.5',
  plus: 'M-6.5 0H6.5M0 -6.5V6.5',
  cross: 'M-5 -5L5 5M5 -5L-5 5',
  alert: 'M0 -6.5V1M0 6.3V6.4',
  arrow: 'M0 -6.5V6M-5.5 0.8L0 6.3L5.5 0.8',
};

/** A round mark on the corner of something, 32 across. */
export const Badge = ({ sign, fill = ink.teal, ...place }: Place & { sign: keyof typeof signs; fill?: string }) => (
  <Placed {...place}>
    <Circle r={17} fill="currentColor" />
    <Circle r={14} fill={fill} />
    <Path d={signs[sign]} stroke="#FFFFFF" strokeWidth={3.6} strokeLinecap="round" strokeLinejoin="round" />
  </Placed>
);

/** Somebody's round picture, 44 across. */
export const Person = ({ fill = ink.teal, ...place }: Place & { fill?: string }) => (
  <Placed {...place}>
    <Circle r={22} fill={fill} />
    <Circle cy={-5.5} r={7.5} fill={ink.cream} />
    <Path d="M-13.2 14.4C-12 6.5 -6 4.5 0 4.5C6 4.5 12 6.5 13.2 14.4A19.5 19.5 0 0 1 -13.2 14.4Z" fill={ink.cream} />
  </Placed>
);

/** Four-pointed glimmer, 16 across. */
export const Glimmer = ({ fill = ink.gold, ...place }: Place & { fill?: string }) => (
  <Placed {...place}>
    <Path d="M0 -8C1 -2 2 -1 8 0C2 1 1 2 0 8C-1 2 -2 1 -8 0C-2 -1 -1 -2 0 -8Z" fill={fill} />
  </Placed>
);

/** A phone with its screen's content, laid out from the screen's upper left corner: 76 wide, 140 high. */
export const Phone = ({ children, ...place }: Place & { children: ReactNode }) => (
  <Placed {...place}>
    <Rect x={-3} y={2} width={88} height={152} rx={17} fill={ink.deep} opacity={0.18} />
    <Rect x={-6} y={-6} width={88} height={152} rx={17} fill={ink.deep} />
    <Rect width={76} height={140} rx={11} fill="currentColor" />
    <Rect x={28} y={5} width={20} height={4} rx={2} fill={ink.deep} opacity={0.35} />
    {children}
  </Placed>
);
