import type { Numeric } from './numeric';

/** One publication on a coin's price channel: prices and changes in percent, in dollars and in Toman (irt). */
export type PriceTick = {
  id?: Numeric | null;
} & {
  [
    Field in
      | 'pusd'
      | 'pirt'
      | 'p1h'
      | 'p24h'
      | 'p7d'
      | 'p30d'
      | 'p3m'
      | 'p6m'
      | 'p1y'
      | 'pall'
      | 'pirt1h'
      | 'pirt24h'
      | 'pirt7d'
      | 'pirt30d'
      | 'pirt3m'
      | 'pirt1y'
      | 'pirtytd'
      | 'pirtall'
  ]?: Numeric | null;
};

/** What a record is told: a tick, or what other pages have shown since the record was new. */
export type PriceNews = PriceTick & {
  /** Nobody knows the change over the day that belongs to the price; what a tick leaves out stays as it was. */
  isUsdChangeUnknown?: boolean;
  isTomanChangeUnknown?: boolean;
};
