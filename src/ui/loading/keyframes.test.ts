/*
 * Checks the easing on curves with known results, and the logo's poses at the times of keyframes,
 * where no easing blurs the numbers.
 */
import { cubicBezier, sampleLogoLoaderFrame } from './keyframes';
import { LOGO_LOADER_DOTS } from './logoMotion';

/**
 * Counts shapes from 1, so `pose(10, …)` reads index 9.
 */
const pose = (shape: number, progress: number) => sampleLogoLoaderFrame(LOGO_LOADER_DOTS[shape - 1]!.frames, progress);

test('the easing follows its curve', () => {
  // These control points make a straight line, so y equals x.
  for (const x of [0, 0.1, 0.5, 0.9, 1]) expect(cubicBezier(0, 0, 1, 1, x)).toBeCloseTo(x, 4);
  expect(cubicBezier(0.4, 0, 0.6, 1, 0.5)).toBeCloseTo(0.5, 4);
  // flat in the middle, where the first method gives up
  expect(cubicBezier(1, 0, 0, 1, 0.5)).toBeCloseTo(0.5, 4);
});

test('the mark rests at both ends of a cycle and moves between them', () => {
  for (const { frames } of LOGO_LOADER_DOTS) {
    expect(sampleLogoLoaderFrame(frames, 0)).toEqual({ x: 0, y: 0, s: 1, o: 1 });
    expect(sampleLogoLoaderFrame(frames, 1)).toEqual({ x: 0, y: 0, s: 1, o: 1 });
  }
  expect(pose(1, 0.56)).toEqual({ x: 0, y: 0, s: 1.06, o: 1 });
  // This dot starts at 0 and is farthest out at 0 + 0.22.
  expect(pose(10, 0.22)).toEqual({ x: 4.32, y: 0.24, s: 0.35, o: 0.25 });
});
