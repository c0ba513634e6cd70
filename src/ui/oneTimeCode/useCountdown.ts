import { useEffect, useState } from 'react';

/** Milliseconds until a new code may be asked for. */
const WAIT = 120_000;

const getSeconds = (end: number) => Math.max(0, Math.round((end - Date.now()) / 1000));

/**
 * Counts down to 0 from when a code was sent. It goes by the clock: timers stand still while people look for the code in
 * another app.
 */
export const useCountdown = (sentAt?: number) => {
  const [end, setEnd] = useState(sentAt === undefined ? 0 : sentAt + WAIT);
  const [left, setLeft] = useState(() => getSeconds(end));

  useEffect(() => {
    if (!end) return undefined;
    const timer = setInterval(() => {
      const rest = getSeconds(end);
      setLeft(rest);
      if (!rest) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);

  const start = (next: number) => {
    setEnd(next);
    setLeft(getSeconds(next));
  };
  return { left, restart: () => start(Date.now() + WAIT), stop: () => start(0) };
};
