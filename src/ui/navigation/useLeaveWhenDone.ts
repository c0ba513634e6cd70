import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Leaves a page whose work is done, as soon as no other page lies over it; with a delay, once it has been in sight for so
 * many milliseconds.
 */
export const useLeaveWhenDone = (isDone: boolean, leave: () => void, delay = 0) => {
  const isFocused = useIsFocused();
  const leaveNow = useEffectEvent(leave);
  useEffect(() => {
    if (!isDone || !isFocused) return undefined;
    if (!delay) {
      leaveNow();
      return undefined;
    }
    const timer = setTimeout(() => leaveNow(), delay);
    return () => clearTimeout(timer);
  }, [isDone, isFocused, delay]);
};
