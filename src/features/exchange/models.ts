import type { ChatChannel } from '@/data/coins/coin';
import type { Numeric } from '@/data/coins/numeric';

import { type ExchangeRating, readExchangeRating } from './rating';

type ExchangeMeta = {
  /** In percent. */
  maker_fee?: Numeric;
  taker_fee?: Numeric;
  /** Mostly a range: "50-100". */
  team_size?: string;
  /** Addresses by kind: `website`, … */
  socials?: Record<string, string[]>;
};

const defaults = {
  /** 0: the empty record, not loaded yet. */
  id: 0,
  slug: '',
  name: '',
  fa_name: '',
  display_name: '',
  rank: '-' as Numeric,
  /** "IR" for an Iranian exchange. */
  country: '',
  color: '',
  deprecated: false,
  logo_url: '',
  asset_count: '' as Numeric,
  pair_count: '' as Numeric,
  volume: '0' as Numeric,
  volume_irt: '0' as Numeric,
  liquidity: '0' as Numeric,
  liquidity_irt: '0' as Numeric,
  meta: {} as ExchangeMeta,
  /** Its markets. */
  sources: [] as { slug: string; name: string; deprecated: boolean }[],
  benefits: [] as { name: string; fa_name: string; display_name: string }[],
  date_launched: '',
  trust_score: 0,
  volume_chart_url: '',
  volume_change_percent_24h: 0,
  type: [] as string[],
  top_pair: '',
  /** HTML */
  description: '',
  service_to_ir: false,
  channel: { name: '', channel_id: 0 } as ChatChannel,
  topic_tag: '',
};

export type ExchangeDetailModel = typeof defaults & { rating: ExchangeRating };

/** A record as the server sent it. */
export type ExchangeSource = Record<string, unknown>;

/** An exchange with every field filled: 0 and empty values count as missing. */
export const ExchangeDetailModel = (source?: ExchangeSource | null): ExchangeDetailModel => {
  const sent = source ?? {};
  const fields = Object.entries(defaults).map(([name, value]) => [name, sent[name] || value]);
  return { ...(Object.fromEntries(fields) as typeof defaults), rating: readExchangeRating(sent) };
};

/** A row of the exchange lists: as sent, but for its rating. */
export type ExchangeListRow = { id: number } & Partial<typeof defaults> & { rating: ExchangeRating };

export const ExchangeListRow = (source: ExchangeSource) =>
  ({ ...source, rating: readExchangeRating(source) }) as ExchangeListRow;
