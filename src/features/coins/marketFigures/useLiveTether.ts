import { useState } from 'react';

import { useCoinChannel } from '@/data/live/useCoinChannel';
import { readNumber } from '@/data/requests/readers';

import { useIsAppActive } from '../useIsAppActive';
import type { MarketHeader } from './models';

type Tether = MarketHeader['tether'];

/**
 * Tether's price and change in Toman: the fetched ones until its channel has sent a price since the page came to the
 * front, from then on the live ones.
 */
export const useLiveTether = (fetched: Tether | undefined, isFocused: boolean): Tether | undefined => {
  const isActive = useIsAppActive();
  const isInFront = isFocused && isActive;
  const [live, setLive] = useState<Partial<Tether>>();
  // what was live before is older than what is fetched now
  if (live && !isInFront) setLive(undefined);

  useCoinChannel({
    id: fetched?.id,
    isFocused: isInFront,
    onTick: ({ pirt, pirt24h }) => {
      const price = readNumber(pirt);
      if (!price) return;
      const change = readNumber(pirt24h);
      setLive((former) => ({
        price_irt: price,
        price_change_percent_24h: change ?? former?.price_change_percent_24h ?? fetched?.price_change_percent_24h,
      }));
    },
  });
  return fetched && { ...fetched, ...live };
};
