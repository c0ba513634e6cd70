/*
 * Times a price message on its way from the socket to the shown coin, against parsing its JSON
 * alone. Messages enter through the listeners that the list's subscription left in channels, go
 * through the app's events and frames, and end in applyCoinSocketUpdate.
 */
import { CoinModel } from '@/data/coins/coin';
import type { PriceNews, PriceTick } from '@/data/coins/priceTick';
import { createCoinListSubscription } from '@/data/live/coinListSubscription';
import { applyCoinSocketUpdate } from '@/data/live/coinUpdates';
import { CoinEventEmitter } from '@/data/live/events';
import { followNewestPrices, publishSocketPrice } from '@/data/live/livePrices';

import { compare } from '../measure';
import { channels } from './realtime';

const coins = Array.from({ length: 50 }, (_, index) => CoinModel({ id: index + 1, usd: 100, toman: 8_000_000 }));
const ticks = 20_000;

const frame = (round: number, coinId: number) =>
  JSON.stringify({
    push: { channel: `price:${coinId}`, pub: { data: { pusd: 100 + round, pirt: 8_000_000, p24h: 1.5 } } },
  });

const parse = (message: string) => void JSON.parse(message);

export const measureLivePrices = () => {
  // every tick is due, and its frame comes at once
  const [clock, nextFrame] = [Date.now, globalThis.requestAnimationFrame];
  let now = 0;
  // Date.now leaps five seconds per call; compare is not disturbed, as it reads performance.now.
  Date.now = () => (now += 5000);
  const frames: (() => void)[] = [];
  globalThis.requestAnimationFrame = (work) => frames.push(() => work(0));

  const list = { coins, isFocused: true, itemHeight: 64 };
  createCoinListSubscription(list).update(list);
  for (const coin of coins) {
    let shown = coin;
    let told: PriceNews | undefined;
    const show = (news: PriceNews) => {
      // The same tick can come both from the published price and from the direct call below, and
      // is applied once.
      if (news === told) return;
      told = news;
      shown = applyCoinSocketUpdate(shown, news);
    };
    followNewestPrices(coin, show);
    CoinEventEmitter.on(`coin_update_${coin.id}`, (tick) => {
      publishSocketPrice(coin.id, tick);
      show(tick);
    });
  }

  const run = (messages: string[], receive: (message: string) => void) => () => {
    for (let tick = 0; tick < ticks; tick++) receive(messages[tick % messages.length]!);
  };
  const deliver = (message: string) => {
    const { push } = JSON.parse(message) as { push: { channel: string; pub: { data: PriceTick } } };
    channels.get(push.channel)!(push.pub.data);
    // splice empties the list before the work runs, so frames requested meanwhile wait for the
    // next message.
    frames.splice(0).forEach((work) => work());
  };

  // 150 messages in which a coin's price goes 101, 102, 103 and back to 101, so it differs from
  // the coin's previous one each time. The still messages repeat 101.
  const moving = [1, 2, 3].flatMap((round) => coins.map(({ id }) => frame(round, id)));
  const still = coins.map(({ id }) => frame(1, id));
  compare(`${ticks} ticks with new prices`, run(moving, deliver), 'reading their JSON alone', run(moving, parse));
  compare(`${ticks} ticks that repeat`, run(still, deliver), 'reading their JSON alone', run(still, parse));
  // Puts the real clock and frames back for the measurements that follow.
  Date.now = clock;
  globalThis.requestAnimationFrame = nextFrame;
};
