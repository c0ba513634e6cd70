import { useEffect, useRef } from 'react';

/** Gives a signal for each request of a screen. The last one ends with the screen, whose user no longer waits for it. */
export const useLastRequest = () => {
  const last = useRef<AbortController>(undefined);
  useEffect(() => () => last.current?.abort(), []);
  return () => {
    last.current = new AbortController();
    return last.current.signal;
  };
};
