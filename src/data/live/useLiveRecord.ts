import { useEffect, useEffectEvent, useState } from 'react';

import type { Numeric } from '@/data/coins/numeric';
import type { PriceTick } from '@/data/coins/priceTick';
import { useIsAppActive } from '@/platform/useIsAppActive';

import { followCoin } from './followCoin';
import { getPricesSince, publishSocketPrice } from './livePrices';
import { acquireRealtimeClient } from './realtime';

type Priced = { id: Numeric };

type Options<Fetched> = {
  fetched: Fetched | undefined;
  /** Whether its page is looked at. */
  isFocused: boolean;
  /** The record with what a tick says. */
  apply: (record: Fetched, tick: PriceTick) => Fetched;
};

const followRecord = (record: Priced, onUpdate: (tick: PriceTick) => void) => {
  const known = getPricesSince(record);
  if (known) onUpdate(known);
  return followCoin(Number(record.id), (tick) => {
    publishSocketPrice(record.id, tick);
    onUpdate(tick);
  });
};

/** A fetched record with the prices that have come since, to this page or another one. */
export const useLiveRecord = <Fetched extends Priced>({ fetched, isFocused, apply }: Options<Fetched>) => {
  const [live, setLive] = useState({ fetched, record: fetched });
  const isSeen = useIsAppActive() && isFocused;

  const update = useEffectEvent((tick: PriceTick) =>
    setLive((former) => {
      const latest = former.fetched === fetched ? former.record : fetched;
      const record = latest && apply(latest, tick);
      return record === former.record ? former : { fetched, record };
    }),
  );

  useEffect(() => acquireRealtimeClient(), []);

  useEffect(
    () => (isSeen && fetched?.id ? followRecord(fetched, (tick) => update(tick)) : undefined),
    [isSeen, fetched],
  );

  return live.fetched === fetched ? live.record : fetched;
};
