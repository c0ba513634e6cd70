import type { Language } from '@/core/language/language';
import { getMarketKind } from '@/data/coins/marketKind';

import { getHomeMarketChange } from './homeMarket';
import type { ListCoin } from './models';

type Coin = Partial<ListCoin> | null | undefined;

const readText = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

/** Coins keep their symbol in both languages; gold and currencies have a Persian one. */
export const getCoinListTitle = (coin: Coin, language: Language) => {
  const symbol = readText(coin?.symbol);
  const type = readText(coin?.type);
  if (language !== 'fa' || !type || type === 'coin') return symbol;
  return readText(coin?.fa_symbol) || readText(coin?.fa_name) || symbol;
};

/** The change that a row outside the markets shows. Undefined when there is none. */
export const getCoinListPriceChange = (coin: Coin, period?: string) =>
  getHomeMarketChange(coin, getMarketKind(coin), period || '24h');

/** The full name of a coin, whose row shows its symbol; of anything else the title that its row shows. */
export const getSpokenCoinName = (coin: Coin, language: Language) => {
  const title = getCoinListTitle(coin, language);
  return (title === readText(coin?.symbol) && readText(coin?.name)) || title;
};

type ListEntry = Pick<Partial<ListCoin>, 'id' | 'banner_destination'>;

export const getCoinListItemKey = ({ id, banner_destination: link }: ListEntry, index: number) =>
  link ? `ad:${link}:${index}` : String(id);

/** Rows are recycled for entries of the same type. */
export const getCoinListItemType = (entry: ListEntry) => (entry.banner_destination ? 'banner' : 'coin');
