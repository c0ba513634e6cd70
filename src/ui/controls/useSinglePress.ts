import { useRef } from 'react';

export const DOUBLE_TAP_MS = 500;

/**
 * Lets a press through only when no former one is at work: while `busy`, until the promise of the action has settled,
 * and for the length of a double tap, in which `busy` may not have been drawn yet.
 */
export const useSinglePress = (action: (() => unknown) | undefined, busy = false) => {
  const pressed = useRef(false);
  return async () => {
    if (busy || pressed.current) return;
    pressed.current = true;
    const doubleTap = new Promise((resolve) => setTimeout(resolve, DOUBLE_TAP_MS));
    try {
      await action?.();
    } finally {
      await doubleTap;
      pressed.current = false;
    }
  };
};
