/*
 * Answers the guest requests for market-wide figures: header numbers, the altcoin season value,
 * coin categories, network fees and coins near a recent high. No results are stored here; each
 * request works its figures out from the price, index and category data at the current time.
 * Category answers share one path: figuresOf ranks the coins of a category by their 24-hour
 * change, and both the list row and the detail reply are built on that ranking. Nothing is
 * reachable until marketOverviewRoutes has been called with the api.
 */
import { assetBrief, coinRow, percent, tidy } from './coinRows.ts';
import type { Asset } from './data/asset.ts';
import { assets, findAsset } from './data/assets.ts';
import { categories, type Category } from './data/categories.ts';
import { altcoinSeasonAt, dominanceAt, DOMINANT_SLUGS, fearAndGreedAt } from './data/indices.ts';
import { swing } from './data/noise.ts';
import {
  changeOver,
  DAY,
  HOUR,
  marketCapAt,
  now,
  priceAt,
  tomanAt,
  totalMarketCapAt,
  volumeAt,
} from './data/prices.ts';
import { remoteConfiguration } from './data/remoteConfiguration.ts';
import { type Api, type Ctx, notFound, origin, pageOf, param, reply } from './http.ts';
import { sortAssets, withAd } from './market.ts';

/**
 * A coin without a figure adds 0, so one missing market cap lowers the sum instead of turning it
 * into NaN.
 */
const sumOf = (coins: Asset[], figure: (coin: Asset) => number | undefined) =>
  coins.reduce((sum, coin) => sum + (figure(coin) ?? 0), 0);

const marketHeader = (c: Ctx): Response => {
  const time = now();
  const total = totalMarketCapAt(time);
  // The asset data must contain this slug, because the reply reads its id without a check. The
  // slugs in DOMINANT_SLUGS are looked up under the same condition.
  const tether = findAsset('tether')!;
  const fear = fearAndGreedAt(time);
  // The first entry whose upper bound reaches the index wins, so the entries must stand in
  // ascending order. With upper bounds of 25 and 50, a value of 30 fails the first and takes the
  // second. If no entry matches, both names stay undefined.
  const mood = remoteConfiguration.fear_greed_translations.find(({ range }) => fear <= range[1]!);
  // The 24-hour change is the ratio to the total one day earlier: 210 against 200 gives (210 / 200
  // - 1) * 100 = 5. The update time is floored to a whole day and given in seconds, so it stays
  // the same until the next day begins.
  return reply(c, {
    dominance: DOMINANT_SLUGS.map((slug) => ({
      ...assetBrief(c, findAsset(slug)!),
      dominance: percent(dominanceAt(slug, time, total)),
    })),
    tether: {
      id: tether.id,
      price_irt: tidy(tomanAt(tether, time)),
      price_change_percent_24h: percent(changeOver(tether, '24h', time, 'irt')),
    },
    market_cap: {
      value_usd: tidy(total),
      value_change_percent_24h: percent((total / totalMarketCapAt(time - DAY) - 1) * 100),
    },
    fear_greed: {
      value: fear,
      update_time: Math.floor(time / DAY) * (DAY / 1000),
      value_classification: mood?.name,
      value_classification_fa: mood?.fa_name,
    },
  });
};

/**
 * Ranks the coins from best to worst 24-hour change, so callers can take the best ones from the
 * front. A coin with a change of exactly 0 stays in the list but counts as neither rising nor
 * falling, so the two counts can add up to less than the list.
 */
const figuresOf = ({ coins }: Category) => {
  const time = now();
  const changes = coins
    .filter((coin) => !coin.deprecated)
    .flatMap((coin) => {
      // Coins without a known change are dropped here, because an undefined value would make the
      // sort and the average below work with NaN.
      const change = changeOver(coin, '24h', time);
      return change === undefined ? [] : [{ coin, change }];
    })
    .toSorted((a, b) => b.change - a.change);
  const rising = changes.filter(({ change }) => change > 0).length;
  const falling = changes.filter(({ change }) => change < 0).length;
  // An empty list gives 0, as dividing by its length would give NaN.
  const average = changes.length > 0 ? changes.reduce((sum, { change }) => sum + change, 0) / changes.length : 0;
  return { changes, rising, falling, average };
};

const categoryRow = (c: Ctx, category: Category) => {
  const { changes, rising, falling } = figuresOf(category);
  // Shares are taken of the coins with a known change, not of linked_assets, which counts
  // deprecated coins too. With 3 rising, 1 falling and 1 unchanged, the shares are 60 and 20.
  const share = (count: number) => (changes.length > 0 ? percent((count / changes.length) * 100) : undefined);
  return {
    id: category.id,
    name: category.name,
    fa_name: category.faName,
    linked_assets: category.coins.length,
    top_performing_assets_ids: changes.slice(0, 3).map(({ coin }) => coin.id),
    positive_price_change_assets: rising,
    negative_price_change_assets: falling,
    positive_percent_price_change_assets: share(rising),
    negative_percent_price_change_assets: share(falling),
    ...(category.name === 'Payments' && { banner_destination: `${origin(c)}/landing/bitcoin/` }),
  };
};

const categoryDetail = (c: Ctx): Response => {
  // The id in the path is text, so the number is turned into a string for the comparison: "3"
  // finds category 3, "03" does not.
  const category = categories.find(({ id }) => String(id) === param(c, 'id'));
  if (!category) throw notFound();
  const time = now();
  // The sums below leave out deprecated coins, while the rows and the count use the full coin list
  // of the category.
  const coins = category.coins.filter((coin) => !coin.deprecated);
  const { changes, rising, falling, average } = figuresOf(category);
  const value = sumOf(coins, (coin) => marketCapAt(coin, time));
  // Sums the same coins one day earlier. A sum of 0 makes the reply give a change of 0 instead of
  // dividing by it.
  const yesterday = sumOf(coins, (coin) => marketCapAt(coin, time - DAY));
  const best = changes[0]?.coin;
  // Sorting comes before paging, so a page is a cut of the whole order, and coinRow runs just for
  // the coins on that page.
  const rows = pageOf(c, sortAssets(category.coins, c.req.query('sort'), time), 50).map((coin) => coinRow(c, coin));
  return reply(c, category.id === 3 ? withAd(c, rows) : rows, {
    count: category.coins.length,
    average_price_change_24h: percent(average),
    total_market_cap: tidy(value),
    total_market_cap_24h: yesterday ? percent((value / yesterday - 1) * 100) : 0,
    total_dominance: percent((value / totalMarketCapAt(time)) * 100),
    total_volume: tidy(sumOf(coins, (coin) => volumeAt(coin, time))),
    positive_price_change_assets: rising,
    negative_price_change_assets: falling,
    best_performing_asset_id: best ? assetBrief(c, best) : null,
  });
};

// id | name | Persian name | network in Persian | coin | usual gas price | dollars for one unit of it
const NETWORKS = [
  [1, 'Bitcoin', 'بیت‌کوین', 'شبکه بیت‌کوین', 'bitcoin', 14, 0.095],
  [2, 'Ethereum', 'اتریوم', 'شبکه اتریوم', 'ethereum', 9, 0.052],
  [3, 'BNB Smart Chain', 'بی‌ان‌بی', 'زنجیره هوشمند بی‌ان‌بی', 'bnb', 1, 0.013],
  [4, 'Polygon', 'پالیگان', 'شبکه پالیگان', 'polygon', 31, 0.0003],
] as const;

const networkFees = (c: Ctx): Response => {
  const rows = NETWORKS.map(([id, name, faName, faNetwork, slug, usual, unit]) => {
    // The exponential keeps the price above zero however low the swing goes. A swing of 0 gives
    // the usual price; a swing of 0.5 on a usual price of 14 gives 14 * e^0.3, about 18.9. The fee
    // is worked out from this rounded number, so the two agree in the reply: 18.9 * 0.095 = 1.7955
    // before tidy.
    const gasPrice = Number((usual * Math.exp(0.6 * swing(300 + id, now() / (3 * HOUR)))).toFixed(2));
    return {
      ...assetBrief(c, findAsset(slug)!),
      id,
      name,
      fa_name: faName,
      fa_network: faNetwork,
      fee: tidy(gasPrice * unit),
      gas_price: gasPrice,
    };
  });
  // A missing, zero or non-numeric limit becomes undefined, which makes slice return all the rows.
  return reply(c, rows.slice(0, Number(c.req.query('limit')) || undefined));
};

/** The day within the range on which a coin was dearest. */
const peakDay = (coin: Asset, days: number, time: number): number => {
  // The search starts from the present, so a coin that is dearest now has its peak at this moment.
  let peak = time;
  for (let day = 1; day <= days; day++) {
    const then = time - day * DAY;
    // Only a strictly higher price moves the peak back, so among equal prices the latest one
    // stays. A day without a price counts as 0 and cannot win.
    if ((priceAt(coin, then) ?? 0) > (priceAt(coin, peak) ?? 0)) peak = then;
  }
  return peak;
};

const peaks = (c: Ctx): Response => {
  const time = now();
  // Ranges other than "1y" are treated as 30 days.
  const days = c.req.query('range') === '1y' ? 365 : 30;
  // Keeps the coins whose peak is less than 7 days old, latest peak first. A peak 6 days ago
  // passes, one exactly 7 days ago does not.
  const rows = assets
    .filter((asset) => asset.type === 'coin' && !asset.deprecated && !asset.tags.includes('stablecoin'))
    .map((coin) => ({ coin, peak: peakDay(coin, days, time) }))
    .filter(({ peak }) => time - peak < 7 * DAY)
    .toSorted((a, b) => b.peak - a.peak);
  const size = Number(c.req.query('limit')) || 50;
  return reply(
    c,
    pageOf(c, rows, size).map(({ coin }) => coinRow(c, coin)),
  );
};

export const marketOverviewRoutes = (api: Api): void => {
  api.forGuests('get', '/market/header', marketHeader);
  api.forGuests('get', '/market/altcoin-season', (c) => reply(c, { value: altcoinSeasonAt(now()) }));
  api.forGuests('get', '/market/categories', (c) =>
    reply(
      c,
      pageOf(c, categories, 20).map((category) => categoryRow(c, category)),
    ),
  );
  api.forGuests('get', '/market/categories/:id', categoryDetail);
  api.forGuests('get', '/market/network-fee', networkFees);
  api.forGuests('get', '/market/peak', peaks);
};
