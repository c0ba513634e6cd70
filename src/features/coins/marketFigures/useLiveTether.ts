import type { PriceTick } from '@/data/coins/priceTick';
import { useLiveRecord } from '@/data/live/useLiveRecord';
import { readNumber } from '@/data/requests/readers';

import type { MarketHeader } from './models';

type Tether = MarketHeader['tether'];

const applyTick = (tether: Tether, { pirt, pirt24h }: PriceTick): Tether => ({
  ...tether,
  price_irt: readNumber(pirt) || tether.price_irt,
  price_change_percent_24h: readNumber(pirt24h) ?? tether.price_change_percent_24h,
});

/** Tether's price and change in Toman, as they are now. */
export const useLiveTether = (fetched: Tether | undefined, isFocused: boolean) =>
  useLiveRecord({ fetched, isFocused, apply: applyTick });
