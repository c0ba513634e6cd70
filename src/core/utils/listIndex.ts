/** The position clamped to the list; null when there is none. */
export const normalizeListIndex = (index: unknown, length: number) =>
  typeof index === 'number' && Number.isFinite(index) && length > 0
    ? Math.min(Math.max(Math.trunc(index), 0), length - 1)
    : null;

export const getNextListIndex = (index: unknown, length: number) => {
  const position = normalizeListIndex(index, length);
  return position === null || position === length - 1 ? null : position + 1;
};

export const getLoopingNextListIndex = (index: unknown, length: number) => {
  const position = normalizeListIndex(index, length);
  return position === null ? null : (position + 1) % length;
};
