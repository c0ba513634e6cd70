import type { Numeric } from '@/data/coins/numeric';
import { readRecord } from '@/data/requests/readers';

/** Figures of the whole market. `tether.price_irt` is the app's rate from dollars to Toman. */
export type MarketHeader = {
  dominance: { id: number; symbol: string; logo: string; dominance: Numeric }[];
  tether: { id: number; price_change_percent_24h: Numeric; price_irt: Numeric };
  market_cap: { value_usd: Numeric; value_change_percent_24h: Numeric };
  fear_greed: {
    value: Numeric;
    update_time: Numeric;
    value_classification: string;
    value_classification_fa: string;
  };
  altcoin_season: Numeric;
};

export const DEFAULT_MARKET_HEADER: MarketHeader = {
  dominance: [{ id: 0, symbol: '', logo: '', dominance: 0 }],
  tether: { id: 0, price_change_percent_24h: 0, price_irt: 0 },
  market_cap: { value_usd: 0, value_change_percent_24h: 0 },
  fear_greed: { value: 0, update_time: 0, value_classification: '', value_classification_fa: '' },
  altcoin_season: 0,
};

/** The header as the server sends it: any field may be missing or null. */
export type MarketHeaderBase = { [Field in keyof Omit<MarketHeader, 'altcoin_season'>]?: MarketHeader[Field] | null };

const baseFields = ['dominance', 'tether', 'market_cap', 'fear_greed'] as const;

/** Whether a reply holds any of the figures. */
export const isMarketHeaderBase = (value: unknown): value is MarketHeaderBase =>
  baseFields.some((field) => readRecord(value)[field]);

/** Every field is there: the server's where it sent one, else the default. */
export const mergeMarketHeader = (base: MarketHeaderBase | undefined, altcoinSeason: Numeric = 0): MarketHeader => ({
  dominance: base?.dominance ?? DEFAULT_MARKET_HEADER.dominance,
  tether: base?.tether ?? DEFAULT_MARKET_HEADER.tether,
  market_cap: base?.market_cap ?? DEFAULT_MARKET_HEADER.market_cap,
  fear_greed: base?.fear_greed ?? DEFAULT_MARKET_HEADER.fear_greed,
  altcoin_season: altcoinSeason,
});
