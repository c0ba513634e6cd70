import { useEffect, useState } from 'react';

/** Seconds until a new code may be asked for. */
const WAIT = 120;

/** Counts down to 0. It goes by the clock: timers stand still while people look for the code in another app. */
export const useCountdown = (startsAtOnce = false) => {
  const [end, setEnd] = useState(() => (startsAtOnce ? Date.now() + WAIT * 1000 : 0));
  const [left, setLeft] = useState(startsAtOnce ? WAIT : 0);

  useEffect(() => {
    if (!end) return undefined;
    const timer = setInterval(() => {
      const rest = Math.max(0, Math.round((end - Date.now()) / 1000));
      setLeft(rest);
      if (!rest) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);

  const restart = () => {
    setEnd(Date.now() + WAIT * 1000);
    setLeft(WAIT);
  };
  const stop = () => {
    setEnd(0);
    setLeft(0);
  };
  return { left, restart, stop };
};
