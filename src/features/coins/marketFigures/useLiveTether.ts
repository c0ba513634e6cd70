import { useLayoutEffect } from 'react';

import type { PriceNews } from '@/data/coins/priceTick';
import { seedLivePriceFromCoin } from '@/data/live/livePrices';
import { useLiveRecord } from '@/data/live/useLiveRecord';
import { readNumber } from '@/data/requests/readers';

import type { MarketHeader } from './models';

type Tether = MarketHeader['tether'];

const applyTick = (tether: Tether, { pirt, pirt24h, isTomanChangeUnknown }: PriceNews): Tether => {
  const price = readNumber(pirt) || tether.price_irt;
  const change = readNumber(pirt24h) ?? (isTomanChangeUnknown ? undefined : tether.price_change_percent_24h);
  const isSame = price === tether.price_irt && change === tether.price_change_percent_24h;
  return isSame ? tether : { ...tether, price_irt: price, price_change_percent_24h: change };
};

/** Tether's price and change in Toman, as they are now. */
export const useLiveTether = (fetched: Tether | undefined, isFocused: boolean) => {
  useLayoutEffect(() => {
    if (!fetched) return;
    const { id, price_irt: toman, price_change_percent_24h: change, pricedAt } = fetched;
    seedLivePriceFromCoin({ id, toman, price_change_percent_irt_24h: change, pricedAt });
  }, [fetched]);
  return useLiveRecord({ fetched, isFocused, apply: applyTick });
};
