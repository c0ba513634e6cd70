/*
 * Gives the shapes of the mark their keyframes on a cycle from 0 to 1. The sampler walks a list in
 * order, so times must rise, and a list starts and ends at rest so that the cycle repeats without
 * a jump. Shapes and motions are paired by index: a shape that is added or moved needs its motion
 * at the same place.
 */
import { logoShapes } from '@/ui/icons/art/logoShapes';

import type { Curve, Keyframe } from './keyframes';

const REST = { x: 0, y: 0, s: 1, o: 1 };
const calm: Curve = [0.4, 0, 0.6, 1];
const leave: Curve = [0.45, 0, 0.55, 1];
const arrive: Curve = [0.2, 0.8, 0.3, 1];
/**
 * Sampling doesn't start from the last frame, so this easing has no effect.
 */
const end: Keyframe = { ...REST, t: 1, e: [0, 0, 1, 1] };

/** A dot leaves at `start` to the right and towards the middle, comes back a little too large and settles. */
const dot = (start: number, x: number, y: number): Keyframe[] => [
  ...(start > 0 ? [{ ...REST, t: 0, e: calm }] : []),
  { ...REST, t: start, e: leave },
  { x, y, s: 0.35, o: 0.25, t: start + 0.22, e: arrive },
  { ...REST, s: 1.12, t: start + 0.4, e: calm },
  { ...REST, t: start + 0.52, e: calm },
  end,
];

const crescent: Keyframe[] = [
  { ...REST, t: 0, e: calm },
  { ...REST, t: 0.4, e: arrive },
  { ...REST, s: 1.06, t: 0.56, e: calm },
  { ...REST, t: 0.8, e: calm },
  end,
];

/**
 * Shrinks and fades until 0.36, then is back at rest from 0.62 on.
 */
const body: Keyframe[] = [
  { ...REST, t: 0, e: calm },
  { ...REST, t: 0.14, e: leave },
  { ...REST, s: 0.92, o: 0.45, t: 0.36, e: arrive },
  { ...REST, t: 0.62, e: calm },
  end,
];

/** In the order of the mark's shapes. */
const motions: Keyframe[][] = [
  crescent,
  dot(0.1023, 2.71, 2.12),
  dot(0.1983, 1.88, 1.81),
  dot(0.0292, 3.66, 1.79),
  body,
  dot(0.2573, 1.2, 1.72),
  dot(0.0433, 3.82, 1),
  dot(0.32, 1.13, 1.06),
  dot(0.123, 3.23, 0.43),
  dot(0, 4.32, 0.24),
  dot(0.2949, 1.76, -0.17),
  dot(0.23, 2.2, -0.76),
  dot(0.0376, 3.62, -1.7),
  dot(0.2103, 1.91, -1.61),
  dot(0.1048, 2.63, -2.18),
];

export const LOGO_LOADER_DOTS = logoShapes.map((shape, i) => ({ ...shape, frames: motions[i]! }));

export type LogoLoaderDot = (typeof LOGO_LOADER_DOTS)[number];
