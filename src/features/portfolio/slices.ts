/** For assets without a colour of their own. */
export const SLICE_COLOR = '#1d80cf';

/** In degrees, clockwise from the right. */
export type Slice = { start: number; sweep: number; color: string };

type Part = { percent: number; color: string };

/** Lays parts of a hundred out on a circle, each followed by a gap; one that is no wider than the gap is left out. */
export const layOutSlices = (parts: readonly Part[], gap = 0): Slice[] => {
  const slices: Slice[] = [];
  let start = 0;
  for (const { percent, color } of parts) {
    const sweep = percent * 3.6 - gap;
    if (sweep <= 0) continue;
    slices.push({ start, sweep, color });
    start += sweep + gap;
  }
  return slices;
};
