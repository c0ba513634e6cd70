import type { PriceTick } from '@/data/coins/priceTick';
import { readNumber } from '@/data/requests/readers';

import type { AlarmCoin } from './models';

/** The asset with the figures of a tick; what the tick does not say stays. */
export const mergeTick = (coin: AlarmCoin, tick: PriceTick): AlarmCoin => ({
  ...coin,
  usd: readNumber(tick.pusd) || coin.usd,
  toman: readNumber(tick.pirt) || coin.toman,
  price_change_percent_24h: readNumber(tick.p24h) ?? coin.price_change_percent_24h,
  price_change_percent_1h: readNumber(tick.p1h) ?? coin.price_change_percent_1h,
});
