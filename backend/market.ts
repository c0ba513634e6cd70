/*
 * Answers the market lists for coins, commodities and currencies. A request picks assets by type,
 * narrows them by the filters in its query, sorts them, cuts out a page and only then builds the
 * rows. The advanced list adds number ranges ahead of that same path, and trends has its own
 * ranking. Figures are computed from the asset and a time, and nothing is stored here.
 */
import { coinRow } from './coinRows.ts';
import { type Asset } from './data/asset.ts';
import { assets, findAsset } from './data/assets.ts';
import { changeOver, marketCapAt, now, type Period, priceAt, totalMarketCapAt, volumeAt } from './data/prices.ts';
import { type Api, type Ctx, idsOf, origin, pageOf, reply } from './http.ts';
import { toSearchText } from './searchText.ts';

const PAGE = 50;
const listed = (asset: Asset) => !asset.deprecated;

type Value = number | string | undefined;

/** The value that a sort such as `price_change_24h` looks at. */
const sortValue = (asset: Asset, field: string, time: number): Value => {
  // Without a value an asset sorts last, so deprecated ones stay at the end unless the list goes
  // by name.
  if (asset.deprecated) return field === 'name' ? asset.name : undefined;
  // `price_change_24h` leaves "24h" as the period.
  if (field.startsWith('price_change_')) return changeOver(asset, field.slice('price_change_'.length) as Period, time);
  switch (field) {
    case 'name':
      return asset.name.toLowerCase();
    case 'price':
      return priceAt(asset, time);
    case 'market_cap':
      return marketCapAt(asset, time);
    case 'volume':
      return volumeAt(asset, time);
    case 'created_at':
      return asset.launched;
    default:
      return asset.rank;
  }
};

const SORT =
  /^(rank|name|price|market_cap|volume|created_at|price_change_(?:1h|24h|7d|30d|3m|6m|1y|ytd|all))_(asc|desc)$/;

/** Sorts by `<field>_asc` or `<field>_desc`; missing values come last, ties go by rank. */
export const sortAssets = (rows: Asset[], sort: string | undefined, time = now()): Asset[] => {
  // `price_change_24h_desc` splits into "price_change_24h" and "desc". Text that does not fit the
  // pattern falls back to rank, ascending.
  const [, field = 'rank', direction = 'asc'] = SORT.exec(sort ?? '') ?? [];
  const sign = direction === 'desc' ? -1 : 1;
  return rows
    .map((asset) => ({ asset, value: sortValue(asset, field, time) }))
    .toSorted((a, b) => {
      if (a.value !== b.value) {
        // Decided before the sign comes in, so missing values are last in both directions.
        if (a.value === undefined) return 1;
        if (b.value === undefined) return -1;
        return a.value < b.value ? -sign : sign;
      }
      // Ties stay in ascending order even in a descending sort; the id stands in for a missing
      // rank.
      return (a.asset.rank ?? a.asset.id) - (b.asset.rank ?? b.asset.id);
    })
    .map(({ asset }) => asset);
};

/** Persian words are written joined or apart. */
const comparable = (text: string) => toSearchText(text).replaceAll(' ', '');

/**
 * Each entry turns a query value into a test for one asset. `deprecated` only has an effect as
 * "false" and `verified` only as "true", whereas any value switches on `top100` and `top200`,
 * which also let assets without a rank pass.
 */
const textFilters: Record<string, (value: string) => (asset: Asset) => boolean> = {
  deprecated: (value) => (asset) => value !== 'false' || listed(asset),
  tag: (value) => (asset) => asset.tags.includes(value),
  top100: () => (asset) => (asset.rank ?? 0) <= 100,
  top200: () => (asset) => (asset.rank ?? 0) <= 200,
  verified: (value) => (asset) => value !== 'true' || (asset.turnover > 0.005 && (asset.rank ?? 0) <= 380),
  // Spaces are removed on both sides, so "bit coin" finds "bitcoin". One matching name or symbol
  // is enough.
  search: (value) => (asset) =>
    [asset.name, asset.faName, asset.symbol].some((text) => text && comparable(text).includes(comparable(value))),
};

const filterAssets = (c: Ctx, rows: Asset[]): Asset[] => {
  // The filters apply one after another, so an asset must pass all those given. An absent or blank
  // value leaves the rows alone.
  return Object.entries(textFilters).reduce((left, [name, create]) => {
    const value = c.req.query(name)?.trim();
    return value ? left.filter(create(value)) : left;
  }, rows);
};

const rangeFilter = (c: Ctx, rows: Asset[]): Asset[] => {
  const time = now();
  const period = (c.req.query('priceChangePeriod') || '24h') as Period;
  const total = totalMarketCapAt(time);
  // The names are the endings of the query parameters, as in `minRank` and `maxVolume`. Dominance
  // is a percentage: a market cap of 5 in a total of 200 is 2.5.
  const figures: Record<string, (asset: Asset) => number | undefined> = {
    Rank: (asset) => asset.rank,
    MarketCap: (asset) => marketCapAt(asset, time),
    Volume: (asset) => volumeAt(asset, time),
    Dominance: (asset) => ((marketCapAt(asset, time) ?? 0) / total) * 100,
    PriceChange: (asset) => changeOver(asset, period, time),
  };
  return Object.entries(figures).reduce((left, [name, figure]) => {
    const min = c.req.query(`min${name}`);
    const max = c.req.query(`max${name}`);
    if (!min && !max) return left;
    return left.filter((asset) => {
      // As soon as one bound is set, deprecated assets and those without the figure drop out. Both
      // bounds are inclusive.
      const value = listed(asset) ? figure(asset) : undefined;
      return value !== undefined && (!min || value >= Number(min)) && (!max || value <= Number(max));
    });
  }, rows);
};

const coinAd = (c: Ctx) => ({
  position_obj: 'top',
  exchange_name: 'آوند',
  title: 'خرید بیت‌کوین بدون کارمزد',
  subtitle: 'تا پایان هفته در صرافی آوند',
  button_text: 'شروع',
  logo_url: `${origin(c)}/cr-yrne/img/badges/A/0e7490`,
  banner_destination: `${origin(c)}/coins/global/`,
});

/** Puts the sponsored row at place 3 of the first page. */
export const withAd = (c: Ctx, rows: object[]): object[] => {
  // The ad comes on top of a page that is already cut, so the first page has one row more than its
  // limit and the next continues without a gap.
  return Number(c.req.query('page') ?? 1) > 1 || rows.length < 3
    ? rows
    : [...rows.slice(0, 2), coinAd(c), ...rows.slice(2)];
};

const rowsOf = (c: Ctx, rows: Asset[]) => rows.map((asset) => coinRow(c, asset));
/**
 * Missing, zero or non-numeric gives 50; otherwise the size is held between 1 and 200, so 500
 * becomes 200 and -5 becomes 1.
 */
const pageSize = (c: Ctx) => Math.min(Math.max(Number(c.req.query('limit')) || PAGE, 1), 200);
const ofType = (type: string) => assets.filter((asset) => type === 'all' || asset.type === type);

const coinList = (c: Ctx, rows: Asset[]) => {
  // Looks at the first row before the search and text filters, so these do not change the answer.
  // The ad appears only in coin lists without a search.
  const crypto = rows[0]?.type === 'coin';
  const page = rowsOf(c, pageOf(c, sortAssets(filterAssets(c, rows), c.req.query('sort')), pageSize(c)));
  return reply(c, crypto && !c.req.query('search') ? withAd(c, page) : page);
};

/** A figure for the interest in a coin: much trade and much movement. */
const interest = (asset: Asset, time: number) => asset.turnover * 8 + Math.abs(changeOver(asset, '7d', time) ?? 0) / 10;

export const marketRoutes = (api: Api): void => {
  api.forGuests('get', '/market', (c) => coinList(c, ofType(c.req.query('type') || 'coin')));
  api.forGuests('get', '/market/advanced', (c) => coinList(c, rangeFilter(c, ofType('coin'))));
  api.forGuests('get', '/commodity', (c) => coinList(c, ofType('commodity')));
  api.forGuests('get', '/fiats', (c) => coinList(c, ofType('fiat')));
  // Keeps the order and the repeats of the ids asked for; unknown ones are skipped.
  api.forGuests('get', '/market/multi-coin', (c) =>
    reply(
      c,
      rowsOf(
        c,
        idsOf(c.req.query('ids')).flatMap((id) => findAsset(id) ?? []),
      ),
    ),
  );
  api.forGuests('get', '/market/trends', (c) => {
    const time = now();
    // Deprecated coins and those ranked below 250 are out. Interest counts falls like rises: a
    // turnover of 0.5 and a weekly change of -20 give 4 + 2 = 6.
    const rows = ofType('coin').filter((asset) => listed(asset) && (asset.rank ?? 0) <= 250);
    // The cut to 120 comes before paging, so the pages end there whatever their size.
    return reply(
      c,
      rowsOf(c, pageOf(c, rows.toSorted((a, b) => interest(b, time) - interest(a, time)).slice(0, 120), pageSize(c))),
    );
  });
};
