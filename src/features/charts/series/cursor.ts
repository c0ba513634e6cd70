/** The position of the first one that is not below x; the count when all are. */
const findNext = (positions: readonly number[], x: number) => {
  'worklet';
  let low = 0;
  let high = positions.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (positions[middle]! < x) low = middle + 1;
    else high = middle;
  }
  return low;
};

/** The point nearest to the finger: the earlier one of two equally near, -1 when there is none. */
export const resolveHeaderPointIndex = (positions: readonly number[], x: number) => {
  'worklet';
  const last = positions.length - 1;
  if (!Number.isFinite(x)) return last;
  const right = Math.min(findNext(positions, x), last);
  if (right <= 0) return right;
  return x - positions[right - 1]! <= positions[right]! - x ? right - 1 : right;
};

/** How high the line runs at x; null beyond its ends. */
export const interpolateCursor = (line: { x: readonly number[]; y: readonly number[] }, x: number) => {
  'worklet';
  const last = line.x.length - 1;
  if (last < 0 || !(x >= line.x[0]! && x <= line.x[last]!)) return null;
  const right = findNext(line.x, x);
  const [x1, y1] = [line.x[right]!, line.y[right]!];
  if (right === 0 || x1 === x) return y1;
  const [x0, y0] = [line.x[right - 1]!, line.y[right - 1]!];
  return y0 + ((x - x0) / (x1 - x0)) * (y1 - y0);
};
