import { type ReactNode, useEffect, useEffectEvent } from 'react';

import type { Numeric } from '@/data/coins/numeric';
import type { PriceTick } from '@/data/coins/priceTick';
import { useIsAppActive } from '@/platform/useIsAppActive';

import { followCoin } from './followCoin';
import { acquireRealtimeClient } from './realtime';

type Props<Id extends Numeric> = {
  id: Id;
  /** Whether the screen has the focus; without it no prices arrive, but the connection stays. */
  isFocused: boolean;
  onPriceUpdate: (id: Id, tick: PriceTick) => void;
  children?: ReactNode;
};

/** Follows the prices of one coin for the screen that it surrounds. */
export const ItemWebSocketManager = <Id extends Numeric>({ id, isFocused, onPriceUpdate, children }: Props<Id>) => {
  const update = useEffectEvent((tick: PriceTick) => onPriceUpdate(id, tick));
  const isSeen = useIsAppActive() && isFocused;

  useEffect(() => acquireRealtimeClient(), []);

  useEffect(() => (isSeen && id ? followCoin(Number(id), (tick) => update(tick)) : undefined), [id, isSeen]);

  return children;
};
