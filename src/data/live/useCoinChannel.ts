import { useEffect, useEffectEvent, useState } from 'react';

import type { Numeric } from '@/data/coins/numeric';
import type { PriceTick } from '@/data/coins/priceTick';

import { acquireRealtimeClient, subscribeToChannel } from './realtime';
import { createTickWindow } from './tickWindow';

type Options = {
  id: Numeric | undefined;
  /** Whether the screen has the focus; without it no ticks arrive, but the connection stays. */
  isFocused: boolean;
  onTick: (tick: PriceTick) => void;
};

/** Follows the prices of one coin, at the pace of the lists: what stands side by side agrees. */
export const useCoinChannel = ({ id, isFocused, onTick }: Options) => {
  const [ticks] = useState(createTickWindow);
  const update = useEffectEvent((tick: PriceTick) => {
    const news = ticks.accept(Number(id), tick);
    if (news) onTick(news);
  });

  useEffect(() => acquireRealtimeClient(), []);

  useEffect(
    () => (isFocused && id ? subscribeToChannel(`price:${id}`, (tick) => update(tick)) : undefined),
    [id, isFocused],
  );
};
