import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Leaves a page whose work is done, as soon as no other page lies over it. */
export const useLeaveWhenDone = (isDone: boolean, leave: () => void) => {
  const isFocused = useIsFocused();
  const leaveNow = useEffectEvent(leave);
  useEffect(() => {
    if (isDone && isFocused) leaveNow();
  }, [isDone, isFocused]);
};
