import type { CoinModel, CoinTag } from '@/data/coins/coin';

/** Whatever a coin list shows a row for: a `CoinModel`, a `HomeMarketAsset` or a sponsored row. */
export type ListCoin = { id: number } & Partial<Omit<CoinModel, 'id'>>;

/** What a row is moved by in a list that is put in order by hand. */
export type RowGrip = {
  /** Called when somebody takes hold of the row. */
  lift: () => void;
  /** Up or down by one place, for those who can't drag. */
  move: (places: 1 | -1) => void;
  /** Where the row stands, as it is read out. */
  place: string;
};

/** A row that the server places among the coins; its `banner_destination` marks it as one. */
export type AdRow = {
  banner_destination: string;
  position_obj: string;
  logo_url: string;
  exchange_name: string;
  title: string;
  button_text: string;
};

type ChangePeriod = '1h' | '24h' | '7d' | '30d' | '3m' | '6m' | '1y' | 'ytd' | 'all';
type ChangeField = `price_change_percent_${'' | 'irt_'}${ChangePeriod}`;

/** A row of a market list, ad rows included. A figure that the server did not send is absent. */
export type HomeMarketAsset = {
  /** Negative for an ad row without an id of its own. */
  id: number;
  slug: string;
  symbol: string;
  name: string;
  fa_name: string;
  fa_symbol: string;
  logo: string;
  color: string;
  tags: CoinTag[];
  deprecated: boolean;
  pricedAt: number;
} & Partial<Record<'rank' | 'usd' | 'toman' | 'market_cap' | ChangeField, number>> &
  Partial<AdRow>;
