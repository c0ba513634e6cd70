import { useEffect, useEffectEvent } from 'react';

import type { Numeric } from '@/data/coins/numeric';
import type { PriceTick } from '@/data/coins/priceTick';

import { followCoin } from './followCoin';
import { acquireRealtimeClient } from './realtime';

type Options = {
  id: Numeric | undefined;
  /** Whether the screen has the focus; without it no ticks arrive, but the connection stays. */
  isFocused: boolean;
  onTick: (tick: PriceTick) => void;
};

/** Follows the prices of one coin. */
export const useCoinChannel = ({ id, isFocused, onTick }: Options) => {
  const update = useEffectEvent(onTick);

  useEffect(() => acquireRealtimeClient(), []);

  useEffect(() => (isFocused && id ? followCoin(Number(id), (tick) => update(tick)) : undefined), [id, isFocused]);
};
