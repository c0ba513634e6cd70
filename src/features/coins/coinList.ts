import type { Language } from '@/core/language/language';
import { readList, readRecord } from '@/data/requests/readers';

import type { ListCoin } from './models';

type Coin = Partial<ListCoin> | null | undefined;

const readText = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

export const isStableCoin = (tags: unknown) =>
  readList(tags, readRecord).some(({ slug }) => typeof slug === 'string' && slug.toLowerCase() === 'stablecoin');

/** Coins keep their symbol in both languages; gold and currencies have a Persian one. */
export const getCoinListTitle = (coin: Coin, language: Language) => {
  const symbol = readText(coin?.symbol);
  const type = readText(coin?.type);
  if (language !== 'fa' || !type || type === 'coin') return symbol;
  return readText(coin?.fa_symbol) || readText(coin?.fa_name) || symbol;
};

/** In the plain coin row; everything else is priced in dollars. */
export const isTomanFirst = (coin: Coin, language: Language) =>
  coin?.type === 'fiat' && language === 'fa' && Boolean(Number(coin.toman));

const readChange = (coin: Coin, field: string) => {
  const value = readRecord(coin)[field];
  if (value === undefined || value === null || value === '') return undefined;
  const change = Number(value);
  return Number.isFinite(change) ? change : undefined;
};

/** A stablecoin's dollar price hardly moves: what counts is its change in Toman. Undefined when there is none. */
export const getCoinListPriceChange = (coin: Coin, period?: string) => {
  const usd = readChange(coin, `price_change_percent_${period || '24h'}`);
  if (!isStableCoin(coin?.tags)) return usd;
  const field = `price_change_percent_irt_${period || '24h'}`;
  const sent: unknown = coin?.available_irt_price_change_fields;
  const isSent = !Array.isArray(sent) || sent.includes(field);
  return (isSent ? readChange(coin, field) : undefined) ?? usd;
};

type ListEntry = Pick<Partial<ListCoin>, 'id' | 'banner_destination'>;

export const getCoinListItemKey = ({ id, banner_destination: link }: ListEntry, index: number) =>
  link ? `ad:${link}:${index}` : String(id);

/** Rows are recycled for entries of the same type. */
export const getCoinListItemType = (entry: ListEntry) => (entry.banner_destination ? 'banner' : 'coin');
