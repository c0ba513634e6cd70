const { floor, imul } = Math;
const DAY = 86_400_000;

/** A number from 0 up to 1 that is always the same for the same seed and index. */
export const random = (seed: number, index = 0): number => {
  let h = imul(seed ^ 0x9e3779b9, 0x85ebca6b) ^ imul(index | 0, 0xc2b2ae35);
  h = imul(h ^ (h >>> 15), 0x2c1b3c6d);
  h = imul(h ^ (h >>> 12), 0x297a2d39);
  return ((h ^ (h >>> 15)) >>> 0) / 4_294_967_296;
};

export const pick = <T>(list: readonly T[], seed: number, index = 0): T => {
  return list[floor(random(seed, index) * list.length)] as T;
};

/** A smooth curve between -1 and 1 that turns about once a unit of x. */
export const swing = (seed: number, x: number): number => {
  const cell = floor(x);
  const f = x - cell;
  const left = random(seed, cell);
  return (left + (random(seed, cell + 1) - left) * f * f * (3 - 2 * f)) * 2 - 1;
};

// From four years down to eight seconds, each wave 2.5 times shorter than the last.
const WAVES = Array.from({ length: 19 }, (_, i) => {
  const period = (1500 * DAY) / 2.5 ** i;
  return { period, height: Math.sqrt(period / DAY) * 0.75 };
});

/** A smooth random walk over time; about 1 is the size of a day's move. */
export const walk = (seed: number, time: number): number => {
  let sum = 0;
  for (let i = 0; i < WAVES.length; i++) {
    const wave = WAVES[i]!;
    sum += wave.height * swing(seed + i * 7919, time / wave.period);
  }
  return sum;
};
