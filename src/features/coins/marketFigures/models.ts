import { type Numeric, readFigure } from '@/data/coins/numeric';
import { readPricedAt } from '@/data/coins/pricedAt';
import { readId, readList, readRecord, readText } from '@/data/requests/readers';

/** Figures of the whole market; one that the server did not send is absent. `tether.price_irt` is the app's rate from dollars to Toman. */
export type MarketHeader = {
  dominance: { id: number; symbol: string; logo: string; dominance?: Numeric }[];
  /** Its change is that in Toman. */
  tether: { id: number; price_change_percent_24h?: Numeric; price_irt?: Numeric; pricedAt: number };
  market_cap: { value_usd?: Numeric; value_change_percent_24h?: Numeric };
  fear_greed: {
    value?: Numeric;
    update_time?: Numeric;
    value_classification: string;
    value_classification_fa: string;
  };
  altcoin_season: Numeric;
};

export const DEFAULT_MARKET_HEADER: MarketHeader = {
  dominance: [{ id: 0, symbol: '', logo: '', dominance: 0 }],
  tether: { id: 0, price_change_percent_24h: 0, price_irt: 0, pricedAt: 0 },
  market_cap: { value_usd: 0, value_change_percent_24h: 0 },
  fear_greed: { value: 0, update_time: 0, value_classification: '', value_classification_fa: '' },
  altcoin_season: 0,
};

/** The header as the server sends it: any part may be missing. */
export type MarketHeaderBase = Partial<Omit<MarketHeader, 'altcoin_season'>>;

type Sent = Record<string, unknown>;

/** Undefined when a part is no record or an empty one. */
const readPart = <Part>(value: unknown, read: (sent: Sent) => Part) => {
  const sent = readRecord(value);
  return Object.keys(sent).length ? read(sent) : undefined;
};

const readShare = (share: unknown) =>
  readPart(share, ({ id, symbol, logo, dominance }) => ({
    id: readId(id) ?? 0,
    symbol: readText(symbol),
    logo: readText(logo),
    dominance: readFigure(dominance),
  }));

const readTether = (sent: Sent) => ({
  id: readId(sent.id) ?? 0,
  price_change_percent_24h: readFigure(sent.price_change_percent_24h),
  price_irt: readFigure(sent.price_irt),
  pricedAt: readPricedAt(sent),
});

const readMarketCap = ({ value_usd, value_change_percent_24h }: Sent) => ({
  value_usd: readFigure(value_usd),
  value_change_percent_24h: readFigure(value_change_percent_24h),
});

const readMood = ({ value, update_time, value_classification, value_classification_fa }: Sent) => ({
  value: readFigure(value),
  update_time: readFigure(update_time),
  value_classification: readText(value_classification),
  value_classification_fa: readText(value_classification_fa),
});

/** Undefined for a reply without any of the figures. */
export const readMarketHeaderBase = (value: unknown): MarketHeaderBase | undefined => {
  const { dominance, tether, market_cap, fear_greed } = readRecord(value);
  const header: MarketHeaderBase = {
    dominance: Array.isArray(dominance) ? readList(dominance, readShare) : undefined,
    tether: readPart(tether, readTether),
    market_cap: readPart(market_cap, readMarketCap),
    fear_greed: readPart(fear_greed, readMood),
  };
  return Object.values(header).some(Boolean) ? header : undefined;
};

export const readAltcoinSeason = (value: unknown) => readFigure(readRecord(value).value) ?? 0;

/** Every field is there: the server's where it sent one, else the default. */
export const mergeMarketHeader = (base: MarketHeaderBase | undefined, altcoinSeason: Numeric = 0): MarketHeader => ({
  dominance: base?.dominance ?? DEFAULT_MARKET_HEADER.dominance,
  tether: base?.tether ?? DEFAULT_MARKET_HEADER.tether,
  market_cap: base?.market_cap ?? DEFAULT_MARKET_HEADER.market_cap,
  fear_greed: base?.fear_greed ?? DEFAULT_MARKET_HEADER.fear_greed,
  altcoin_season: altcoinSeason,
});
