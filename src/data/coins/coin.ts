import { imageURL, newImageURL } from '@/data/requests/addresses';

import { type Numeric, readNumeric } from './numeric';

/** A record as it arrives: any field may be missing or null. */
type Sent<Model> = { [Field in keyof Model]?: Model[Field] | null };

/** The chat of a coin, exchange or gold platform; `channel_id` 0 means that there is none. */
export type ChatChannel = { channel_id: number; name: string; show_poll?: boolean };

export type CoinTag = { slug: string };

const usdChangeFields = [
  'price_change_percent_24h',
  'price_change_percent_7d',
  'price_change_percent_30d',
  'price_change_percent_3m',
  'price_change_percent_6m',
  'price_change_percent_1y',
  'price_change_percent_all',
] as const;

const irtChangeFields = [
  'price_change_percent_irt_1h',
  'price_change_percent_irt_24h',
  'price_change_percent_irt_7d',
  'price_change_percent_irt_30d',
  'price_change_percent_irt_3m',
  'price_change_percent_irt_1y',
  'price_change_percent_irt_ytd',
  'price_change_percent_irt_all',
] as const;

export type UsdChangeField = (typeof usdChangeFields)[number];
export type IrtChangeField = (typeof irtChangeFields)[number];

type PriceChanges = Record<UsdChangeField | IrtChangeField | 'price_change_percent_1h', Numeric> & {
  /** The periods that the server really sent: a change of 0 is not the same as an unknown one. */
  available_price_change_fields: UsdChangeField[];
  available_irt_price_change_fields: IrtChangeField[];
};

const readPriceChanges = (source: Sent<PriceChanges>): PriceChanges => ({
  price_change_percent_1h: source.price_change_percent_1h || 0,
  price_change_percent_24h: source.price_change_percent_24h || 0,
  price_change_percent_7d: source.price_change_percent_7d || 0,
  price_change_percent_30d: source.price_change_percent_30d || 0,
  price_change_percent_3m: source.price_change_percent_3m || 0,
  price_change_percent_6m: source.price_change_percent_6m || 0,
  price_change_percent_1y: source.price_change_percent_1y || 0,
  price_change_percent_all: source.price_change_percent_all || 0,
  available_price_change_fields: usdChangeFields.filter((field) => readNumeric(source[field]) !== null),
  price_change_percent_irt_1h: source.price_change_percent_irt_1h || 0,
  price_change_percent_irt_24h: source.price_change_percent_irt_24h || 0,
  price_change_percent_irt_7d: source.price_change_percent_irt_7d || 0,
  price_change_percent_irt_30d: source.price_change_percent_irt_30d || 0,
  price_change_percent_irt_3m: source.price_change_percent_irt_3m || 0,
  price_change_percent_irt_1y: source.price_change_percent_irt_1y || 0,
  price_change_percent_irt_ytd: source.price_change_percent_irt_ytd || 0,
  price_change_percent_irt_all: source.price_change_percent_irt_all || 0,
  available_irt_price_change_fields: irtChangeFields.filter((field) => readNumeric(source[field]) !== null),
});

type CoinBasics = PriceChanges & {
  /** 0: the empty record, not loaded yet. */
  id: number;
  name: string;
  fa_name: string;
  slug: string;
  symbol: string;
  rank: Numeric;
  color: string;
  has_adivery: boolean;
  /** A coin without market data. */
  deprecated: boolean;
  usd: Numeric;
  toman: Numeric;
  market_cap: Numeric;
  comment_count: Numeric;
  /** In the signed-in user's default watchlist. */
  my_watchlist: boolean;
  /** The coin's tag in the hub; empty when it has none yet. */
  topic_tag: Numeric;
  channel: ChatChannel;
};

const readBasics = (source: Sent<CoinBasics>): CoinBasics => ({
  id: source.id || 0,
  name: source.name || '',
  fa_name: source.fa_name || '',
  slug: source.slug || '',
  symbol: source.symbol || '',
  rank: source.rank || 0,
  color: source.color || '',
  has_adivery: source.has_adivery || false,
  deprecated: source.deprecated || false,
  usd: source.usd || 0,
  toman: source.toman || 0,
  market_cap: source.market_cap || 0,
  comment_count: source.comment_count || 0,
  my_watchlist: source.my_watchlist || false,
  topic_tag: source.topic_tag || '',
  channel: source.channel || { name: '', channel_id: 0 },
  ...readPriceChanges(source),
});

/** Only sponsored rows have these; a `banner_destination` marks the row as one. */
type Advertisement = {
  banner_destination?: string;
  position_obj?: string;
  logo_url?: string;
  exchange_name?: string;
  title?: string;
  subtitle?: string;
  button_text?: string;
};

const advertisementFields = [
  'banner_destination',
  'position_obj',
  'logo_url',
  'exchange_name',
  'title',
  'subtitle',
  'button_text',
] as const;

const readAdvertisement = (source: Sent<Advertisement>) => {
  const advertisement: Advertisement = {};
  for (const field of advertisementFields) {
    const value = source[field];
    if (value) advertisement[field] = value;
  }
  return advertisement;
};

/** A row of any list of coins, gold or currencies, sponsored rows included. */
export type CoinModel = CoinBasics &
  Advertisement & {
    logo: string;
    tags: CoinTag[];
    fa_symbol?: string;
    /** "coin", "commodity" or "fiat" */
    type?: string;
  };

export type CoinSource = Sent<CoinModel>;

const getLogo = ({ type, slug, logo, id }: CoinSource) => {
  if (type === 'fiat' && slug) return `${imageURL}/${slug}/64x64.png`;
  return logo || (id ? `${newImageURL}/${id}/64x64.png` : '');
};

export const CoinModel = (source?: CoinSource | null): CoinModel => {
  const sent = source ?? {};
  return {
    ...readBasics(sent),
    logo: getLogo(sent),
    tags: Array.isArray(sent.tags) ? sent.tags : [],
    ...(typeof sent.fa_symbol === 'string' && { fa_symbol: sent.fa_symbol }),
    ...(typeof sent.type === 'string' && { type: sent.type }),
    ...readAdvertisement(sent),
  };
};

/** Everything that a coin's own screen shows. */
export type CoinDetailModel = CoinBasics & {
  logo: string;
  tags: CoinTag[];
  price_change_percent_ytd: Numeric;
  volume: Numeric;
  circulating_supply: Numeric;
  max_supply: Numeric;
  dominance: Numeric;
  volume_market_cap: Numeric;
  volume_marketcap: Numeric;
  fully_diluted_market_cap: Numeric;
  fully_diluted_market_cap_change_percent_24h: Numeric;
  /** HTML */
  description: string;
  verified: boolean;
};

export type CoinDetailSource = Sent<CoinDetailModel>;

export const CoinDetailModel = (source?: CoinDetailSource | null): CoinDetailModel => {
  const sent = source ?? {};
  return {
    ...readBasics(sent),
    logo: sent.logo || '',
    tags: sent.tags || [],
    price_change_percent_ytd: sent.price_change_percent_ytd || 0,
    volume: sent.volume || 0,
    circulating_supply: sent.circulating_supply || 0,
    max_supply: sent.max_supply || 0,
    dominance: sent.dominance || 0,
    volume_market_cap: sent.volume_market_cap || 0,
    volume_marketcap: sent.volume_marketcap || 0,
    fully_diluted_market_cap: sent.fully_diluted_market_cap || 0,
    fully_diluted_market_cap_change_percent_24h: sent.fully_diluted_market_cap_change_percent_24h || 0,
    description: sent.description || '',
    verified: sent.verified || false,
  };
};

/** A banner above a coin's overview. */
export type CoinWarningModel = {
  announce_text: string;
  /** Three comma-separated colour components: "255,170,0". */
  background_color: string;
  /** The coin that a press opens; `id` 0 means none. */
  coin_redirect: { id: number; name: string; symbol: string; fa_name: string };
  /** Address of a vector animation. */
  icon: string;
  banner_destination: string;
};

export const CoinWarningModel = (source?: Sent<CoinWarningModel> | null): CoinWarningModel => ({
  announce_text: source?.announce_text || '',
  background_color: source?.background_color || '',
  coin_redirect: source?.coin_redirect || { id: 0, name: '', symbol: '', fa_name: '' },
  icon: source?.icon || '',
  banner_destination: source?.banner_destination || '',
});
