import { useLayoutEffect, useState } from 'react';

import type { CoinModel } from '@/data/coins/coin';
import type { PriceNews, PriceTick } from '@/data/coins/priceTick';
import { readNumber } from '@/data/requests/readers';

import { CoinEventEmitter } from './events';
import { followNewestPrices, getPricesSince, publishSocketPrice } from './livePrices';
import { hasLivePrice } from './visiblePage';

// Objects, not pairs: phones take pairs apart slowly, and this runs for every tick.
const priceFields = [
  { field: 'usd', key: 'pusd' },
  { field: 'toman', key: 'pirt' },
] as const;

const usdChangeFields = [
  { field: 'price_change_percent_24h', key: 'p24h' },
  { field: 'price_change_percent_1h', key: 'p1h' },
  { field: 'price_change_percent_7d', key: 'p7d' },
  { field: 'price_change_percent_30d', key: 'p30d' },
  { field: 'price_change_percent_3m', key: 'p3m' },
  { field: 'price_change_percent_1y', key: 'p1y' },
  { field: 'price_change_percent_all', key: 'pall' },
] as const;

const irtChangeFields = [
  { field: 'price_change_percent_irt_1h', key: 'pirt1h' },
  { field: 'price_change_percent_irt_24h', key: 'pirt24h' },
  { field: 'price_change_percent_irt_7d', key: 'pirt7d' },
  { field: 'price_change_percent_irt_30d', key: 'pirt30d' },
  { field: 'price_change_percent_irt_3m', key: 'pirt3m' },
  { field: 'price_change_percent_irt_1y', key: 'pirt1y' },
  { field: 'price_change_percent_irt_ytd', key: 'pirtytd' },
  { field: 'price_change_percent_irt_all', key: 'pirtall' },
] as const;

/** Market lists leave out the figures that the server did not send. */
type ListCoin = { id: number } & Partial<Omit<CoinModel, 'id'>>;

/**
 * The coin with the tick's prices and changes; the same record when the tick changes nothing. A record that lists the
 * changes that were sent lists the tick's too.
 */
export const applyCoinSocketUpdate = <Coin extends ListCoin>(coin: Coin, tick: PriceNews): Coin => {
  // made with the first difference: most ticks repeat most values
  let changes: Partial<CoinModel> | undefined;

  for (const { field, key } of priceFields) {
    const price = readNumber(tick[key]);
    if (price !== undefined && price > 0 && price !== coin[field]) (changes ??= {})[field] = price;
  }

  let usdFields = coin.available_price_change_fields;
  for (const { field, key } of usdChangeFields) {
    const percent = readNumber(tick[key]);
    if (percent === undefined) continue;
    if (percent !== coin[field]) (changes ??= {})[field] = percent;
    if (usdFields && field !== 'price_change_percent_1h' && !usdFields.includes(field)) {
      (changes ??= {}).available_price_change_fields = usdFields = [...usdFields, field];
    }
  }

  let irtFields = coin.available_irt_price_change_fields;
  for (const { field, key } of irtChangeFields) {
    const percent = readNumber(tick[key]);
    if (percent === undefined) continue;
    if (percent !== coin[field]) (changes ??= {})[field] = percent;
    if (irtFields && !irtFields.includes(field)) {
      (changes ??= {}).available_irt_price_change_fields = irtFields = [...irtFields, field];
    }
  }

  if (tick.isUsdChangeUnknown && coin.price_change_percent_24h !== undefined) {
    (changes ??= {}).price_change_percent_24h = undefined;
  }
  if (tick.isTomanChangeUnknown && coin.price_change_percent_irt_24h !== undefined) {
    (changes ??= {}).price_change_percent_irt_24h = undefined;
  }

  return changes ? { ...coin, ...changes } : coin;
};

/** The coin with what other pages have shown since it was new. */
export const withNewestPrices = <Coin extends ListCoin>(coin: Coin): Coin => {
  const since = getPricesSince(coin);
  return since ? applyCoinSocketUpdate(coin, since) : coin;
};

/** The row's coin with the newest prices that any page has been told. */
export const useCoinPriceUpdates = <Coin extends ListCoin>(coin: Coin): Coin => {
  const [shown, setShown] = useState<{ source: Coin; live: Coin }>();
  const newest = hasLivePrice(coin) ? withNewestPrices(coin) : coin;

  // before the frame is seen: rows and figures that stand side by side agree in it
  useLayoutEffect(() => {
    if (!hasLivePrice(coin)) return undefined;
    let live = newest;
    let told: PriceNews | undefined;
    const show = (news: PriceNews) => {
      // a tick with a new price comes by the store, too
      if (news === told) return;
      told = news;
      const next = applyCoinSocketUpdate(live, news);
      if (next === live) return;
      live = next;
      setShown({ source: coin, live });
    };
    const update = (tick: PriceTick) => {
      publishSocketPrice(coin.id, tick);
      // not all that a row shows is kept for other pages
      show(tick);
    };
    const event = `coin_update_${coin.id}` as const;
    const leaveStore = followNewestPrices(coin, show);
    CoinEventEmitter.on(event, update);
    return () => {
      leaveStore();
      CoinEventEmitter.off(event, update);
    };
  }, [coin, newest]);

  return shown?.source === coin ? shown.live : newest;
};
