import type { TouchPoint } from './rowActions';

export const PICKER = { width: 196, height: 48 };
const ARROW_HEIGHT = 8;
const MARGIN = 30;

/** Where the choice of reactions stands for a press at this point: above it if there is room. */
export const placePicker = ({ x, y }: TouchPoint, windowWidth: number) => {
  const isAbove = y > 200;
  return {
    isAbove,
    left: Math.max(MARGIN, Math.min(x, windowWidth - PICKER.width - MARGIN)),
    top: isAbove ? y - PICKER.height - 2 * ARROW_HEIGHT : y + 2 * ARROW_HEIGHT,
  };
};
