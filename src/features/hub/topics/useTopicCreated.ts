import { useEffect, useEffectEvent } from 'react';

import { CoinEventEmitter } from '@/data/live/events';

type HubEvent = 'topic:created';

/** Other pages tell what they have changed in the hub. */
export const useHubEvent = (event: HubEvent, onEvent: () => void) => {
  const latest = useEffectEvent(onEvent);
  useEffect(() => {
    const listener = () => latest();
    CoinEventEmitter.on(event, listener);
    return () => CoinEventEmitter.off(event, listener);
  }, [event]);
};
