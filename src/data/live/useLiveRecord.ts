import { useEffect, useEffectEvent, useState } from 'react';

import type { Numeric } from '@/data/coins/numeric';
import type { PriceNews } from '@/data/coins/priceTick';
import { useIsAppActive } from '@/platform/useIsAppActive';

import { followCoin } from './followCoin';
import { getPricesSince, publishSocketPrice, seedLivePriceFromCoin, subscribeToLivePrice } from './livePrices';
import { acquireRealtimeClient } from './realtime';

type Priced = { id: Numeric; pricedAt: number };

type Options<Fetched> = {
  fetched: Fetched | undefined;
  /** Whether its page is looked at. */
  isFocused: boolean;
  /** The record with what a tick says. */
  apply: (record: Fetched, tick: PriceNews) => Fetched;
};

const followRecord = (record: Priced, onUpdate: (tick: PriceNews) => void) => {
  const catchUp = () => {
    const missed = getPricesSince(record);
    if (missed) onUpdate(missed);
  };
  seedLivePriceFromCoin(record);
  catchUp();
  // another part of the page may be told something newer by its own record
  const leaveStore = subscribeToLivePrice(record.id, catchUp);
  const leaveChannel = followCoin(Number(record.id), (tick) => {
    publishSocketPrice(record.id, tick);
    onUpdate(tick);
  });
  return () => {
    leaveStore();
    leaveChannel();
  };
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

  useEffect(
    () => (isSeen && fetched?.id ? followRecord(fetched, (tick) => update(tick)) : undefined),
    [isSeen, fetched],
  );

  return live.fetched === fetched ? live.record : newest;
};
