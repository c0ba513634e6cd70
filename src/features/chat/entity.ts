import type { ChatChannel, CoinTag } from '@/data/coins/coin';
import type { Numeric } from '@/data/coins/numeric';

/** Whose chat it is: the record of a coin, exchange or gold platform, with id 0 while it loads. */
export type ChatEntity = {
  id: Numeric;
  slug: string;
  name: string;
  channel: ChatChannel;
  /** Of coins only. */
  fa_name?: string;
  symbol?: string;
  tags?: CoinTag[];
};

export type ChatType = 'market' | 'exchange' | 'gold_platform';
