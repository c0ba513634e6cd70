/*
 * Answers requests for exchanges: lists, single records, lookup by ids, trading pairs and ratings.
 * Handlers find the exchange, and exchangeRecord builds the answer from stored data, derived
 * figures and ratingOf. Stars from users live in ratings, which rate writes, ratingOf reads and
 * the handler for leaving users clears. Records differ in form by id and rank: some send numbers
 * as text, and some fields are null.
 */
import { logoOf, tidy } from './coinRows.ts';
import { assets } from './data/assets.ts';
import { type Exchange, exchanges, feeOf, findExchange } from './data/exchanges.ts';
import { random } from './data/noise.ts';
import { dollarInToman, now, priceAt, tomanAt, volumeAt } from './data/prices.ts';
import {
  type Api,
  type Ctx,
  currentUser,
  idsOf,
  notFound,
  origin,
  pageOf,
  param,
  readBody,
  Refusal,
  reply,
} from './http.ts';
import { sample } from './samples.ts';
import { whenUserLeaves } from './users.ts';

/** Stars that users of this server gave, by exchange and user. */
const ratings = sample(() => new Map<number, Map<number, number>>());

// Without this the stars of a departed user would go on counting in the averages. An inner map may
// be left empty, which is why ratingOf tests its size.
whenUserLeaves((userId) => {
  for (const stars of ratings.value.values()) stars.delete(userId);
});

/**
 * The color loses its leading # because that sign would begin a fragment in the address.
 */
export const exchangeLogo = (c: Ctx, { name, color }: Exchange): string =>
  `${origin(c)}/cr-yrne/img/badges/${name.slice(0, 1)}/${color.slice(1)}`;

const ratingOf = (exchange: Exchange, userId?: number) => {
  const given = ratings.value.get(exchange.id);
  // With neither stored nor given stars, total would be 0 and the average NaN.
  if (!exchange.stars && !given?.size) return undefined;
  const counts = [1, 2, 3, 4, 5].map(
    (star, index) =>
      (exchange.stars?.[index] ?? 0) + [...(given?.values() ?? [])].filter((stars) => stars === star).length,
  );
  const total = counts.reduce((sum, count) => sum + count, 0);
  // Counts of 0, 0, 1, 0, 3 make 4 ratings and 3 + 15 = 18 points, so an average of 4.5.
  const sum = counts.reduce((points, count, index) => points + count * (index + 1), 0);
  const byStar = (figure: (count: number) => number) =>
    Object.fromEntries(counts.map((count, index) => [index + 1, figure(count)]));
  // A signed-in user who has not rated gets user_exchange_rate null; for a guest the key is
  // absent.
  return {
    exchange_id: exchange.id,
    average_rating: Number((sum / total).toFixed(2)),
    total_ratings: total,
    rating_distribution: byStar((count) => count),
    rating_percentages: byStar((count) => Number(((count / total) * 100).toFixed(1))),
    ...(userId !== undefined && { user_exchange_rate: given?.get(userId) ?? null }),
  };
};

const BENEFITS = [
  { name: 'Support day and night', fa_name: 'پشتیبانی شبانه‌روزی', display_name: 'پشتیبانی ۲۴ ساعته' },
  { name: 'Fast withdrawal', fa_name: 'برداشت سریع', display_name: 'برداشت سریع' },
  { name: 'Low fees', fa_name: 'کارمزد پایین', display_name: 'کارمزد پایین' },
  { name: 'Reward for inviting friends', fa_name: 'پاداش دعوت از دوستان', display_name: 'پاداش دعوت از دوستان' },
];

/** Nobody knows everything: each exchange but the first lacks one of these. */
const GAPS = [
  '',
  'logo_url',
  'asset_count',
  'pair_count',
  'volume',
  'volume_irt',
  'liquidity',
  'liquidity_irt',
  'type',
  'benefits',
  'description',
  'country',
  'service_to_ir',
  'channel',
  'maker_fee',
  'taker_fee',
  'team_size',
];

const sourcesOf = ({ id, slug, name }: Exchange) => {
  if (id === 20)
    return [
      { slug: `${slug}-spot`, name, deprecated: false },
      { slug: `${slug}-otc`, name, deprecated: true },
    ];
  // For example 79, which leaves remainder 1, gets two live sources.
  if (id % 3 === 1)
    return [
      { slug: `${slug}-spot`, name, deprecated: false },
      { slug: `${slug}-otc`, name, deprecated: false },
    ];
  return [{ slug, name, deprecated: false }];
};

const socialsOf = (c: Ctx, { slug }: Exchange) => {
  const page = (name: string) => [`${origin(c)}/quotes/?${name}=${slug}`];
  return {
    website: page('website'),
    fee: page('fee'),
    telegram: page('telegram'),
    twitter: page('twitter'),
    linkedin: [],
    instagram: page('instagram'),
  };
};

export const exchangeRecord = (c: Ctx, exchange: Exchange) => {
  const { id, slug, name, faName, volume } = exchange;
  const time = now();
  // Ids that leave remainder 3 when divided by 5, such as 183, send these figures as strings, so a
  // reader has to accept both forms.
  const worded = (value: number) => (id % 5 === 3 ? String(value) : value);
  const liquidity = volume * (0.02 + random(id, 61) * 0.1);
  // Rank 2 loses logo_url, and after 17 entries rank 19 does so again. The null is spread into
  // both meta and the record, because keys such as maker_fee live in meta and others at the top.
  // It has to come last in each to replace the real value.
  const gap = { [GAPS[(exchange.rank - 1) % GAPS.length]!]: null };
  return {
    id,
    slug,
    name,
    fa_name: faName,
    display_name: faName ?? name,
    rank: worded(exchange.rank),
    country: exchange.country,
    logo_url: exchangeLogo(c, exchange),
    color: exchange.color,
    deprecated: false,
    service_to_ir: exchange.servesIran,
    asset_count: worded(Math.round(exchange.pairCount * 0.7)),
    pair_count: worded(exchange.pairCount),
    volume: worded(Math.round(volume)),
    volume_irt: worded(Math.round(volume * dollarInToman(time))),
    liquidity: worded(Math.round(liquidity)),
    liquidity_irt: worded(Math.round(liquidity * dollarInToman(time))),
    type: exchange.markets,
    benefits: BENEFITS.filter((_, index) => random(id, 62 + index) > 0.4),
    sources: sourcesOf(exchange),
    description: `<p><strong>${faName ?? name}</strong> صرافی نمونه‌ای است که ${exchange.pairCount} جفت‌ارز را در این فهرست نشان می‌دهد.</p><h3>امنیت</h3><p>ورود دومرحله‌ای و تأیید برداشت با ایمیل فعال است.</p>`,
    channel: { channel_id: 2000 + id, name: faName ?? name },
    meta: {
      maker_fee: feeOf(exchange),
      taker_fee: worded(feeOf(exchange) + 0.05),
      team_size: id % 4 === 0 ? null : '50-100',
      ...(id !== 183 && { socials: socialsOf(c, exchange) }),
      ...gap,
    },
    rating: ratingOf(exchange, c.get('user')?.id),
    ...gap,
  };
};

const exchangeOf = (c: Ctx): Exchange => {
  const exchange = findExchange(param(c, 'idOrSlug'));
  if (!exchange) throw notFound();
  return exchange;
};

const exchangeList = (c: Ctx): Response => {
  const country = c.req.query('country');
  // IR keeps Iranian exchanges, a different country value keeps the others, and no value keeps
  // both. service_to_ir filters on the text true alone.
  const rows = exchanges.filter(
    (exchange) =>
      (!country || (country === 'IR') === (exchange.country === 'IR')) &&
      (c.req.query('service_to_ir') !== 'true' || exchange.servesIran),
  );
  // Paging comes first, so records are built just for the rows that are sent.
  return reply(
    c,
    pageOf(c, rows, 20).map((exchange) => exchangeRecord(c, exchange)),
  );
};

const rate = async (c: Ctx): Promise<Response> => {
  const exchange = exchangeOf(c);
  const rating = Number((await readBody(c)).rating);
  // A missing rating becomes NaN and is refused here, as is 4.5, before anything is stored.
  if (![1, 2, 3, 4, 5].includes(rating)) throw new Refusal(422, ['امتیاز باید بین ۱ تا ۵ باشد', 'Rate from 1 to 5']);
  const given = ratings.value.get(exchange.id) ?? new Map<number, number>();
  // Keyed by user, so a second rating replaces the first. The inner set returns the map itself, so
  // a newly made one is stored as well.
  ratings.value.set(exchange.id, given.set(currentUser(c).id, rating));
  return reply(c);
};

const exchangePairs = (c: Ctx): Response => {
  const exchange = findExchange(c.req.query('exchange') ?? '');
  if (!exchange) throw notFound();
  const time = now();
  const quote = exchange.country === 'IR' ? 'IRT' : 'USDT';
  const search = c.req.query('search')?.trim().toLowerCase() ?? '';
  const isOtc = c.req.query('contract_type') === 'otc';
  // The quote is left out of the coins, so USDT is not paired with itself.
  const coins = assets.filter((asset) => asset.type === 'coin' && !asset.deprecated && asset.symbol !== quote);
  // slice drops the fraction: with 100 pairs, otc lists 33.
  const listed = coins.slice(0, isOtc ? exchange.pairCount / 3 : exchange.pairCount);
  // Summed before the search filter, so a coin's share does not change with the search. A coin
  // with 30 of 120 gets 25 percent and a quarter of the exchange's volume.
  const total = listed.reduce((sum, coin) => sum + (volumeAt(coin, time) ?? 0), 0);
  // The search also matches the quote, so usdt finds all rows of an exchange that quotes in USDT.
  // Row ids, such as 790012 for exchange 79 and coin 12, stay unique while coin ids are below
  // 10,000.
  const rows = listed
    .map((coin) => ({ coin, volume: volumeAt(coin, time) ?? 0 }))
    .filter(({ coin }) => [coin.name, coin.symbol, quote].some((text) => text.toLowerCase().includes(search)))
    .toSorted((a, b) => b.volume - a.volume)
    .map(({ coin, volume }) => ({
      id: exchange.id * 10_000 + coin.id,
      price: tidy(priceAt(coin, time)),
      price_irt: tidy(tomanAt(coin, time)),
      volume: Math.round((exchange.volume * volume) / total),
      volume_percentage: Number(((volume / total) * 100).toFixed(2)),
      trading_url: `${origin(c)}/quotes/?pair=${coin.symbol}-${quote}`,
      base: { name: coin.name, symbol: coin.symbol, logo_url: logoOf(c, coin) },
      quote: { symbol: quote },
    }));
  return reply(c, pageOf(c, rows, 20));
};

/**
 * The fixed paths mapped and pairs are registered before :idOrSlug, which could otherwise take
 * those words for a slug.
 */
export const exchangeRoutes = (api: Api): void => {
  api.forGuests('get', '/exchanges/mapped', (c) =>
    reply(
      c,
      idsOf(c.req.query('ids')).flatMap((id) => {
        // Unknown ids are dropped instead of failing the whole request, and the order asked for is
        // kept.
        const exchange = findExchange(String(id));
        return exchange ? [exchangeRecord(c, exchange)] : [];
      }),
    ),
  );
  api.forGuests('get', '/exchanges/pairs', exchangePairs);
  api.forAll('get', '/exchanges', exchangeList);
  api.forAll('get', '/exchanges/:idOrSlug', (c) => reply(c, exchangeRecord(c, exchangeOf(c))));
  // Open to users alone, because rate stores the stars under the id of currentUser.
  api.forUsers('post', '/exchanges/:idOrSlug/rate', rate);
};
