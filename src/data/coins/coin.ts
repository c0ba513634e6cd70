import { imageURL, newImageURL } from '@/data/requests/addresses';
import { readFlag, readId, readList, readNumber, readRecord, readText } from '@/data/requests/readers';

import { type Numeric, readFigure } from './numeric';
import { readPricedAt } from './pricedAt';

type Sent = Record<string, unknown>;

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

type CoinBasics = PriceChanges & {
  /** 0: the empty record, not loaded yet. */
  id: number;
  name: string;
  fa_name: string;
  slug: string;
  symbol: string;
  /** "coin", "commodity" or "fiat" */
  type?: string;
  rank: Numeric;
  color: string;
  has_adivery: boolean;
  /** A coin without market data. */
  deprecated: boolean;
  usd: Numeric;
  toman: Numeric;
  /** When they were new, in ms. */
  pricedAt: number;
  market_cap: Numeric;
  comment_count: Numeric;
  logo: string;
  tags: CoinTag[];
  /** In the signed-in user's default watchlist. */
  my_watchlist: boolean;
  /** The coin's tag in the hub; empty when it has none yet. */
  topic_tag: Numeric;
  channel: ChatChannel;
};

const readTag = (tag: unknown): CoinTag | undefined => {
  const slug = readText(readRecord(tag).slug);
  return slug ? { slug } : undefined;
};

/** What a coin is filed under, such as "stablecoin". */
export const readTags = (tags: unknown) => readList(tags, readTag);

const noChannel: ChatChannel = { name: '', channel_id: 0 };

export const readChannel = (value: unknown): ChatChannel => {
  if (!value) return noChannel;
  const { name, channel_id, show_poll } = readRecord(value);
  const channel: ChatChannel = { name: readText(name), channel_id: readId(channel_id) ?? 0 };
  if (typeof show_poll === 'boolean') channel.show_poll = show_poll;
  return channel;
};

// one plain literal: lists read thousands of rows
const readFields = (sent: Sent): CoinBasics => ({
  id: readId(sent.id) ?? 0,
  name: readText(sent.name),
  fa_name: readText(sent.fa_name),
  slug: readText(sent.slug),
  symbol: readText(sent.symbol),
  rank: readFigure(sent.rank) ?? 0,
  color: readText(sent.color),
  has_adivery: readFlag(sent.has_adivery),
  deprecated: readFlag(sent.deprecated),
  usd: readFigure(sent.usd) ?? 0,
  toman: readFigure(sent.toman) ?? 0,
  pricedAt: sent.id ? readPricedAt(sent) : 0,
  market_cap: readFigure(sent.market_cap) ?? 0,
  comment_count: readFigure(sent.comment_count) ?? 0,
  logo: readText(sent.logo),
  tags: readTags(sent.tags),
  my_watchlist: readFlag(sent.my_watchlist),
  topic_tag: readText(sent.topic_tag) || (readNumber(sent.topic_tag) ?? ''),
  channel: readChannel(sent.channel),
  price_change_percent_1h: readFigure(sent.price_change_percent_1h) ?? 0,
  price_change_percent_24h: readFigure(sent.price_change_percent_24h) ?? 0,
  price_change_percent_7d: readFigure(sent.price_change_percent_7d) ?? 0,
  price_change_percent_30d: readFigure(sent.price_change_percent_30d) ?? 0,
  price_change_percent_3m: readFigure(sent.price_change_percent_3m) ?? 0,
  price_change_percent_6m: readFigure(sent.price_change_percent_6m) ?? 0,
  price_change_percent_1y: readFigure(sent.price_change_percent_1y) ?? 0,
  price_change_percent_all: readFigure(sent.price_change_percent_all) ?? 0,
  available_price_change_fields: [],
  price_change_percent_irt_1h: readFigure(sent.price_change_percent_irt_1h) ?? 0,
  price_change_percent_irt_24h: readFigure(sent.price_change_percent_irt_24h) ?? 0,
  price_change_percent_irt_7d: readFigure(sent.price_change_percent_irt_7d) ?? 0,
  price_change_percent_irt_30d: readFigure(sent.price_change_percent_irt_30d) ?? 0,
  price_change_percent_irt_3m: readFigure(sent.price_change_percent_irt_3m) ?? 0,
  price_change_percent_irt_1y: readFigure(sent.price_change_percent_irt_1y) ?? 0,
  price_change_percent_irt_ytd: readFigure(sent.price_change_percent_irt_ytd) ?? 0,
  price_change_percent_irt_all: readFigure(sent.price_change_percent_irt_all) ?? 0,
  available_irt_price_change_fields: [],
});

/** Which of the read figures were sent. A record that was read before has them all, and tells by its own list. */
const listSent = <Field extends UsdChangeField | IrtChangeField>(
  fields: readonly Field[],
  { sent, coin, known }: { sent: Sent; coin: CoinBasics; known: unknown },
) =>
  Array.isArray(known)
    ? fields.filter((field) => known.includes(field))
    : fields.filter((field) => coin[field] !== 0 || sent[field] === 0);

const readBasics = (sent: Sent) => {
  const coin = readFields(sent);
  const { available_price_change_fields: usd, available_irt_price_change_fields: irt } = sent;
  coin.available_price_change_fields = listSent(usdChangeFields, { sent, coin, known: usd });
  coin.available_irt_price_change_fields = listSent(irtChangeFields, { sent, coin, known: irt });
  if (typeof sent.type === 'string') coin.type = sent.type;
  return coin;
};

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

/** A row of any list of coins, gold or currencies, sponsored rows included. */
export type CoinModel = CoinBasics & Advertisement & { fa_symbol?: string };

const getLogo = ({ type, slug, logo, id }: CoinModel) => {
  if (type === 'fiat' && slug) return `${imageURL}/${slug}/64x64.png`;
  return logo || (id ? `${newImageURL}/${id}/64x64.png` : '');
};

export const CoinModel = (source?: unknown): CoinModel => {
  const sent = readRecord(source);
  const coin: CoinModel = readBasics(sent);
  if (typeof sent.fa_symbol === 'string') coin.fa_symbol = sent.fa_symbol;
  coin.logo = getLogo(coin);
  if (readText(sent.banner_destination)) {
    for (const field of advertisementFields) {
      const text = readText(sent[field]);
      if (text) coin[field] = text;
    }
  }
  return coin;
};

/** The coins in a list. Rows without an id are dropped, but for the sponsored ones, which have none. */
export const readCoins = (rows: unknown) =>
  readList(rows, (row) => {
    const coin = CoinModel(row);
    return coin.id || coin.banner_destination ? coin : undefined;
  });

/** Everything that a coin's own screen shows. */
export type CoinDetailModel = CoinBasics & {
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

export const CoinDetailModel = (source?: unknown): CoinDetailModel => {
  const sent = readRecord(source);
  return {
    ...readBasics(sent),
    price_change_percent_ytd: readFigure(sent.price_change_percent_ytd) ?? 0,
    volume: readFigure(sent.volume) ?? 0,
    circulating_supply: readFigure(sent.circulating_supply) ?? 0,
    max_supply: readFigure(sent.max_supply) ?? 0,
    dominance: readFigure(sent.dominance) ?? 0,
    volume_market_cap: readFigure(sent.volume_market_cap) ?? 0,
    volume_marketcap: readFigure(sent.volume_marketcap) ?? 0,
    fully_diluted_market_cap: readFigure(sent.fully_diluted_market_cap) ?? 0,
    fully_diluted_market_cap_change_percent_24h: readFigure(sent.fully_diluted_market_cap_change_percent_24h) ?? 0,
    description: readText(sent.description),
    verified: readFlag(sent.verified),
  };
};
