import { useEffect, useEffectEvent } from 'react';

import { CoinEventEmitter } from '@/data/live/events';

/** Calls back whenever the user has published a topic on another page. */
export const useTopicCreated = (onCreated: () => void) => {
  const latest = useEffectEvent(onCreated);
  useEffect(() => {
    const listener = () => latest();
    CoinEventEmitter.on('topic:created', listener);
    return () => CoinEventEmitter.off('topic:created', listener);
  }, []);
};
