import type { Numeric } from '@/data/coins/numeric';
import { readPricedAt } from '@/data/coins/pricedAt';
import { readId, readMoment, readNumber, readRecord, readText } from '@/data/requests/readers';

const metrics = ['price', 'price_irt', 'price_change_percent_1h', 'price_change_percent_24h'] as const;

/** What an alarm watches: the price in dollars or in Toman, or the change in percent over an hour or a day. */
export type AlarmMetric = (typeof metrics)[number];

/** The asset of an alarm with its current figures. */
export type AlarmCoin = {
  id: number;
  symbol: string;
  name: string;
  fa_name: string;
  logo: string;
  usd?: number;
  toman?: number;
  pricedAt: number;
  price_change_percent_1h?: number;
  price_change_percent_24h?: number;
};

export type PriceAlarm = {
  id: number;
  coin?: AlarmCoin;
  metric: AlarmMetric;
  base_value?: Numeric;
  /** As sent, with all its digits. Below 0 it is a fall in percent. */
  target_value?: Numeric;
  status: 'enabled' | 'disabled';
  /** 30: tells again and again while its condition holds; 0: once. */
  repetition: number;
  /** "asc" for a rise. */
  triggerMode: string;
  created_at?: number;
};

export const isPercentMetric = (metric: AlarmMetric) => metric !== 'price' && metric !== 'price_irt';

const readFigure = (value: unknown): Numeric | undefined => {
  if (typeof value !== 'number' && typeof value !== 'string') return undefined;
  return readNumber(value) === undefined ? undefined : value;
};

/** Undefined for what is no asset. */
export const readAlarmCoin = (value: unknown): AlarmCoin | undefined => {
  const sent = readRecord(value);
  const id = readId(sent.id);
  return id === undefined
    ? undefined
    : {
        id,
        symbol: readText(sent.symbol),
        name: readText(sent.name),
        fa_name: readText(sent.fa_name),
        logo: readText(sent.logo),
        usd: readNumber(sent.usd),
        toman: readNumber(sent.toman),
        pricedAt: readPricedAt(sent),
        price_change_percent_1h: readNumber(sent.price_change_percent_1h),
        price_change_percent_24h: readNumber(sent.price_change_percent_24h),
      };
};

/** Undefined for a record that cannot be named or shown. */
export const readAlarm = (value: unknown): PriceAlarm | undefined => {
  const sent = readRecord(value);
  const id = readId(sent.id);
  const metric = metrics.find((name) => name === sent.metric);
  if (id === undefined || !metric) return undefined;
  return {
    id,
    coin: readAlarmCoin(sent.coin),
    metric,
    base_value: readFigure(sent.base_value),
    target_value: readFigure(sent.target_value),
    status: sent.status === 'enabled' ? 'enabled' : 'disabled',
    repetition: readNumber(sent.repetition) ?? 0,
    triggerMode: readText(sent.triggerMode),
    created_at: readMoment(sent.created_at),
  };
};

declare module '@/ui/navigation/routes' {
  interface RouteRecords {
    alarm: PriceAlarm;
  }
}
