const changeFields = {
  '1h': 'price_change_percent_1h',
  '24h': 'price_change_percent_24h',
  '7d': 'price_change_percent_7d',
  '30d': 'price_change_percent_30d',
  '3m': 'price_change_percent_3m',
} as const;

export type Period = keyof typeof changeFields;

const isPeriod = (period: string | undefined): period is Period => period !== undefined && period in changeFields;

const asPeriod = (period: string | undefined) => (isPeriod(period) ? period : '24h');

/** The coin field by which a column's sort key sorts. */
export const detectSorting = (sort: string, period?: string) => {
  if (sort.includes('rank')) return 'rank';
  if (sort.includes('name')) return 'name';
  if (sort.includes('price_change')) return changeFields[asPeriod(period)];
  return sort.includes('price') ? 'usd' : undefined;
};

const readText = (item: object, field: string) => {
  const value: unknown = Reflect.get(item, field);
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
};

/** Sorted by the field; what has no number there comes after the rest, and deprecated items close the list. */
export const sortArray = <Item extends { deprecated?: boolean | null }>(
  items: readonly Item[],
  field: string | undefined,
  order?: string,
): Item[] => {
  const readNumber = (item: Item) => parseFloat(readText(item, field ?? ''));
  const isSortable = (item: Item) => field === 'name' || !Number.isNaN(readNumber(item));
  const getPlace = (item: Item) => {
    if (item.deprecated === true) return 2;
    return isSortable(item) ? 0 : 1;
  };
  const names = field === 'name' ? new Intl.Collator() : undefined;
  const compare = (a: Item, b: Item) =>
    names ? names.compare(readText(a, 'name'), readText(b, 'name')) : readNumber(a) - readNumber(b);
  const direction = order === 'desc' ? -1 : 1;
  return [...items].sort((a, b) => {
    const place = getPlace(a);
    return place - getPlace(b) || (place === 0 ? direction * compare(a, b) : 0);
  });
};

type NamedCoin = { name?: string | null; slug?: string | null; symbol?: string | null };

export const getPriceChangePercenstValue = <Value>(record: Record<Period, Value>, period?: string) =>
  record[asPeriod(period)];

export const getMostValue = (record: Partial<Record<Period, NamedCoin | null>>, period?: string) => {
  const coin = record[asPeriod(period)];
  return { name: coin?.name || '', slug: coin?.slug || '', symbol: coin?.symbol || '' };
};

type WithId = { id: number | string };

/** The coins, each marked whether the watchlist holds it; without a watchlist they all count as held. */
export const modifiedCoinsInWatchList = <Coin extends WithId>(
  coins: readonly Coin[],
  watchlist?: { coins?: readonly WithId[] | null } | null,
) => {
  const held = watchlist && new Set(watchlist.coins?.map(({ id }) => Number(id)));
  return coins.map((coin) => ({ ...coin, my_watchlist: held ? held.has(Number(coin.id)) : true }));
};
