import { measureText } from './textWidth';

/**
 * The first of the designed sizes in which a text fits on one line, else the last. It is reckoned, so that the text
 * stands right in its first frame. `step` is what the user's setting adds to each size (`useFontStep`).
 */
export const fitSize = (text: string, width: number, sizes: readonly [number, ...number[]], step = 0) => {
  const room = width / measureText(text);
  return sizes.find((size) => size + step <= room) ?? sizes[sizes.length - 1]!;
};

/** A designed size that grows with no setting, for texts without room beside them. */
export const keepSize = (size: number, step: number) => size - Math.max(0, step);
