import type { ColorBand } from '../models';

/** The first band that holds the value. */
export const findBand = (bands: readonly ColorBand[], value: number) =>
  bands.find(({ range: [low, high] }) => value >= low && value <= high);
