import { assetBrief, percent, tidy } from './coinRows.ts';
import type { Asset } from './data/asset.ts';
import { findAsset } from './data/assets.ts';
import { dominanceAt, DOMINANT_SLUGS, fearAndGreedAt } from './data/indices.ts';
import {
  DAY,
  dollarInToman,
  marketCapAt,
  now,
  periodStart,
  priceAt,
  totalMarketCapAt,
  volumeAt,
} from './data/prices.ts';
import { type Api, type Ctx, notFound, reply } from './http.ts';

const DAYS: Record<string, number> = { '1d': 1, '7d': 7, '1m': 30, '3m': 91, '6m': 182, '1y': 365 };
const ROWS = 240;
const bitcoin = findAsset('bitcoin')!;

/** Evenly spread instants of a chart's range; the last one is the present. */
export const instants = (range: string | undefined, earliest: number, rows = ROWS): number[] => {
  const end = now();
  const days = DAYS[range ?? '1d'];
  const start = days ? Math.max(end - days * DAY, earliest) : earliest;
  const step = (end - start) / (rows - 1);
  return Array.from({ length: rows }, (_, index) => (index === rows - 1 ? end : Math.round(start + index * step)));
};

export type HistoryRow = [time: number, value: number | null, tomanPerDollar: string, inBitcoin: string | null];

/** A row of a history: a figure in dollars with what a dollar cost in Toman and the figure in Bitcoin. */
export const historyRow = (time: number, value: number | undefined): HistoryRow => {
  const bitcoinPrice = priceAt(bitcoin, time);
  const inBitcoin = value === undefined || !bitcoinPrice ? null : String(tidy(value / bitcoinPrice));
  return [time, tidy(value) ?? null, dollarInToman(time).toFixed(2), inBitcoin];
};

const figures: Record<string, (asset: Asset, time: number) => number | undefined> = {
  dominance: (asset, time) => dominanceAt(asset.slug, time),
  market_cap: marketCapAt,
  volume: volumeAt,
  circulating_supply: (asset, time) =>
    asset.supply === undefined
      ? undefined
      : asset.supply * (1 - 0.4 * Math.exp(-(time - asset.launched) / (900 * DAY))),
  volume_market_cap_ratio: (asset, time) => {
    const value = marketCapAt(asset, time);
    const volume = volumeAt(asset, time);
    return value && volume ? (volume / value) * 100 : undefined;
  },
};

/** Rows at `from`, `from` + interval and so on, for the prices of past days. */
const pricesOfDays = (c: Ctx, asset: Asset, from: number): HistoryRow[] => {
  const step = (c.req.query('interval') === '30d' ? 30 : 1) * DAY;
  const end = Math.min(Number(c.req.query('to') ?? Infinity) * 1000, now());
  const count = Math.min(Math.max(Math.floor((end - from) / step) + 1, 0), 10_000);
  return Array.from({ length: count }, (_, index) => {
    const time = from + index * step;
    return historyRow(time, priceAt(asset, time));
  });
};

/** The history of a coin that is no longer traded ends there. */
const lastTrade = (asset: Asset): number => (asset.deprecated ? now() - 60 * DAY : Infinity);

const coinChart = (c: Ctx): Response => {
  const asset = findAsset(c.req.query('id') ?? '');
  if (!asset) throw notFound();
  if (asset.noChart) return reply(c, []);
  const from = Number(c.req.query('from'));
  if (from) return reply(c, pricesOfDays(c, asset, from * 1000));
  const figure = figures[c.req.query('type') ?? ''] ?? priceAt;
  const end = lastTrade(asset);
  const times = instants(c.req.query('range'), asset.launched).filter((time) => time <= end);
  return reply(
    c,
    times.map((time) => historyRow(time, figure(asset, time))),
  );
};

const dominanceChart = (c: Ctx): Response => {
  const leaders = DOMINANT_SLUGS.map((slug) => findAsset(slug)!);
  const times = instants(c.req.query('range'), Math.max(...leaders.map((coin) => coin.launched)), 160);
  const totals = times.map(totalMarketCapAt);
  const lines = leaders.map((coin) =>
    times.map((time, index) => [time, percent(dominanceAt(coin.slug, time, totals[index])) ?? 0] as const),
  );
  const others = times.map((time, index) => {
    const rest = 100 - lines.reduce((sum, line) => sum + line[index]![1], 0);
    return [time, percent(rest)];
  });
  return reply(c, [...leaders.map((coin, index) => ({ [coin.id]: lines[index] })), { others }], {
    dominance: [
      ...leaders.map((coin) => ({ ...assetBrief(c, coin), name_fa: coin.faName, color: coin.color })),
      { id: 0, name: 'others', name_fa: 'سایر ارزها', symbol: 'Others', logo: '', color: '#8a94a6' },
    ],
  });
};

const fearAndGreedChart = (c: Ctx): Response => {
  const range = c.req.query('range');
  const times = instants(range, Date.UTC(2019, 0, 1), range === '1m' ? 100 : 200);
  const rows = times.map((time) => ({ timestamp: time, value: fearAndGreedAt(time) }));
  return reply(c, range === 'all' ? rows.map(({ timestamp, value }) => [timestamp, value]) : rows);
};

export const chartRoutes = (api: Api): void => {
  api.forGuests('get', '/market/chart/coin', coinChart);
  api.forGuests('get', '/market/chart/dominance', dominanceChart);
  api.forGuests('get', '/market/chart/fear-and-greed', fearAndGreedChart);
  api.forGuests('get', '/market/chart/total-marketcap', (c) =>
    reply(
      c,
      instants(c.req.query('range'), Date.UTC(2014, 0, 1)).map((time) => historyRow(time, totalMarketCapAt(time))),
    ),
  );
  api.forGuests('get', '/market/chart/toman-dollar', (c) => {
    const dollar = findAsset('us-dollar')!;
    return reply(
      c,
      instants(c.req.query('range'), periodStart(dollar, 'all', now())).map((time) => [
        time,
        1,
        Number(dollarInToman(time).toFixed(2)),
      ]),
    );
  });
};
