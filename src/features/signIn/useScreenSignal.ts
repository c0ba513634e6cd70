import { useEffect, useRef } from 'react';

/** Gives the signal for the requests of a screen. They end with it: its user no longer waits for them. */
export const useScreenSignal = () => {
  const screen = useRef<AbortController>(undefined);
  useEffect(() => {
    const opened = new AbortController();
    screen.current = opened;
    return () => opened.abort();
  }, []);
  return () => screen.current?.signal;
};
