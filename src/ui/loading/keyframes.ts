/** x1, y1, x2, y2 of a cubic Bézier timing curve. */
export type Curve = readonly [number, number, number, number];

type Pose = { x: number; y: number; s: number; o: number };

/** A pose at a fraction `t` of the cycle, with the easing of the way to the next one. */
export type Keyframe = Pose & { t: number; e: Curve };

/** The eased value of x, with x and the result between 0 and 1. */
export const cubicBezier = (x1: number, y1: number, x2: number, y2: number, x: number) => {
  'worklet';
  if (x <= 0) return 0;
  if (x >= 1) return 1;
  const cx = 3 * x1;
  const bx = 3 * (x2 - x1) - cx;
  const ax = 1 - cx - bx;
  const cy = 3 * y1;
  const by = 3 * (y2 - y1) - cy;
  const ay = 1 - cy - by;
  const offX = (t: number) => ((ax * t + bx) * t + cx) * t - x;
  const y = (t: number) => ((ay * t + by) * t + cy) * t;

  let t = x;
  for (let i = 0; i < 6; i += 1) {
    const error = offX(t);
    if (Math.abs(error) < 0.00001) return y(t);
    const slope = (3 * ax * t + 2 * bx) * t + cx;
    if (Math.abs(slope) < 0.000001) break;
    t -= error / slope;
  }

  // a flat stretch of the curve throws the steps above off: halve the range instead
  let low = 0;
  let high = 1;
  t = x;
  for (let i = 0; i < 20; i += 1) {
    const error = offX(t);
    if (Math.abs(error) < 0.00001) break;
    if (error < 0) low = t;
    else high = t;
    t = (low + high) / 2;
  }
  return y(t);
};

/** The pose of one shape at a progress between 0 and 1. */
export const sampleLogoLoaderFrame = (frames: readonly Keyframe[], progress: number): Pose => {
  'worklet';
  let i = 0;
  while (i < frames.length - 2 && progress >= frames[i + 1]!.t) i += 1;
  const from = frames[i]!;
  const to = frames[i + 1] ?? from;
  const span = to.t - from.t;
  const local = span > 0 ? Math.min(1, Math.max(0, (progress - from.t) / span)) : 1;
  const k = cubicBezier(from.e[0], from.e[1], from.e[2], from.e[3], local);
  return {
    x: from.x + (to.x - from.x) * k,
    y: from.y + (to.y - from.y) * k,
    s: from.s + (to.s - from.s) * k,
    o: from.o + (to.o - from.o) * k,
  };
};
