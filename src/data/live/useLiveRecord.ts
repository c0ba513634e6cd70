import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';

import type { Numeric } from '@/data/coins/numeric';
import type { PriceNews } from '@/data/coins/priceTick';
import { useIsAppActive } from '@/platform/useIsAppActive';

import { followCoin } from './followCoin';
import { followNewestPrices, getPricesSince, publishSocketPrice } from './livePrices';
import { acquireRealtimeClient } from './realtime';

type Priced = { id: Numeric; pricedAt: number };

type Options<Fetched> = {
  fetched: Fetched | undefined;
  /** Whether its page is looked at. */
  isFocused: boolean;
  /** The record with what a tick says. */
  apply: (record: Fetched, tick: PriceNews) => Fetched;
};

/** A fetched record with the prices that have come since, to this page or another one. */
export const useLiveRecord = <Fetched extends Priced>({ fetched, isFocused, apply }: Options<Fetched>) => {
  const missed = fetched && getPricesSince(fetched);
  const newest = missed ? apply(fetched, missed) : fetched;
  const [live, setLive] = useState({ fetched, record: newest });
  const isSeen = useIsAppActive() && isFocused;

  const update = useEffectEvent((tick: PriceNews) =>
    setLive((former) => {
      const latest = former.fetched === fetched ? former.record : newest;
      const record = latest && apply(latest, tick);
      return record === former.record ? former : { fetched, record };
    }),
  );

  useEffect(() => acquireRealtimeClient(), []);

  useLayoutEffect(() => (fetched?.id ? followNewestPrices(fetched, (news) => update(news)) : undefined), [fetched]);

  const id = fetched?.id;
  useEffect(
    () => (isSeen && id ? followCoin(Number(id), (tick) => publishSocketPrice(id, tick)) : undefined),
    [isSeen, id],
  );

  return live.fetched === fetched ? live.record : newest;
};
