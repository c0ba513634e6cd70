import { useEffect, useState } from 'react';

import { STALE } from '@/data/cache/freshness';

/** The time, set anew every minute while it runs. */
export const useMinuteClock = (isRunning: boolean) => {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!isRunning) return undefined;
    const tick = () => setNow(Date.now());
    tick();
    const timer = setInterval(tick, STALE.MINUTES.ONE);
    return () => clearInterval(timer);
  }, [isRunning]);
  return now;
};
