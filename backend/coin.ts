/*
 * Serves a coin's detail record, its trading pairs, its warnings and the votes on it. Most figures
 * are worked out on request from the price functions and from `random` with the asset's id. Only
 * votes are stored: the two vote handlers write them to the shared `votes`, and `sentimentOf` and
 * `channelVotesOf` add them to an invented base. Handlers look the coin up through `assetOf`,
 * which ends the request as not found when there is none.
 */
import { coinRow, percent, tidy } from './coinRows.ts';
import type { Asset } from './data/asset.ts';
import { findAsset } from './data/assets.ts';
import { exchanges } from './data/exchanges.ts';
import { dominanceAt } from './data/indices.ts';
import { pick, random } from './data/noise.ts';
import { changeOver, marketCapAt, now, priceAt, tomanAt, volumeAt } from './data/prices.ts';
import { exchangeLogo } from './exchanges.ts';
import {
  type Api,
  type Ctx,
  currentUser,
  inLanguage,
  notFound,
  origin,
  pageOf,
  param,
  readBody,
  reply,
  textOf,
} from './http.ts';
import { sample } from './samples.ts';
import { whenUserLeaves } from './users.ts';

/**
 * Throws rather than returning undefined, so callers can use the asset without a check.
 */
const assetOf = (c: Ctx, idOrSlug: string): Asset => {
  const asset = findAsset(idOrSlug);
  if (!asset) throw notFound();
  return asset;
};

/**
 * Without a Persian name the Persian text uses the plain one. The year is read in UTC, so a launch
 * near New Year gives the same year in whatever zone the server runs.
 */
const descriptionOf = (c: Ctx, { name, faName = name, symbol, slug, launched }: Asset) => {
  const year = new Date(launched).getUTCFullYear();
  return inLanguage(c, [
    `
<h2>${faName} چیست؟</h2>
<p><strong>${faName}</strong> (${name}) با نماد ${symbol} از سال ${year} معامله می‌شود. این متن نمونه است و تنها برای نمایش چیدمان صفحه نوشته شده است.</p>
<p>پیش از خرید، <a href="${origin(c)}/beginners/">راهنمای تازه‌واردها</a> را بخوانید و به نوسان قیمت توجه کنید.</p>
<h3>کاربردها</h3>
<ul><li>انتقال ارزش میان کاربران</li><li>پرداخت کارمزد شبکه</li><li>مشارکت در تصمیم‌های پروژه</li></ul>`,
    `
<h2>What is ${name}?</h2>
<p><strong>${name}</strong> (${symbol}) has been traded since ${year}. This is sample text, written only to show how the page is laid out.</p>
<p>See <a href="/coins/${slug}/">its page</a> for more, and mind how fast prices move before you buy.</p>
<h3>What it is used for</h3>
<ul><li>Sending value to other people</li><li>Paying the fees of its network</li><li>Voting on the project</li></ul>`,
  ]);
};

const coinDetail = (c: Ctx): Response => {
  const asset = assetOf(c, param(c, 'idOrSlug'));
  // `coinRow` has no such check, so an asset marked broken can still appear in lists while its own
  // page fails.
  if (asset.broken) throw new Error(`${asset.name} fails on purpose`);
  const time = now();
  const value = marketCapAt(asset, time);
  const volume = volumeAt(asset, time);
  const price = priceAt(asset, time);
  // Left out when either figure is missing or zero, which also avoids dividing by zero. A volume
  // of 30 on a value of 1,200 gives 2.5. The result is sent under two names.
  const ratio = value && volume ? percent((volume / value) * 100) : undefined;
  // The row is spread first so that the fields after it win. This matters for `logo`, which
  // `coinRow` leaves undefined for assets with `noLogo` but which is set here regardless. The
  // diluted value is the largest supply times the price, or the plain market cap where either is
  // unknown.
  return reply(c, {
    ...coinRow(c, asset),
    logo: `${origin(c)}/cr-yrne/img/id/assets/${asset.id}/64x64.png`,
    circulating_supply: tidy(asset.supply),
    max_supply: tidy(asset.maxSupply),
    fully_diluted_market_cap: asset.maxSupply && price ? tidy(asset.maxSupply * price) : tidy(value),
    fully_diluted_market_cap_change_percent_24h: asset.supply ? percent(changeOver(asset, '24h', time)) : undefined,
    dominance: asset.type === 'coin' ? tidy(dominanceAt(asset.slug, time)) : undefined,
    volume_marketcap: ratio,
    volume_market_cap: ratio,
    description: asset.type === 'coin' ? descriptionOf(c, asset) : undefined,
    verified: !asset.deprecated,
    my_watchlist: false,
  });
};

/** `solana` carries one warning of each kind. */
const warningsOf = (c: Ctx, slug: string): object[] => {
  if (slug !== 'solana') return [];
  // The first warning points to this asset, so it has to exist: otherwise the whole request would
  // be answered as not found.
  const successor = assetOf(c, 'sui');
  return [
    {
      announce_text: 'بخشی از کاربران به شبکه سویی کوچ کرده‌اند؛ برای دیدن آن اینجا را بزنید.',
      background_color: '255,170,0',
      coin_redirect: { id: successor.id, name: successor.name, symbol: successor.symbol, fa_name: successor.faName },
    },
    {
      announce_text: 'واریز و برداشت این ارز در چند صرافی موقتاً متوقف است.',
      background_color: '234,57,67',
      coin_redirect: { id: 0 },
      icon: `${origin(c)}/icons/pulse.json`,
      banner_destination: `${origin(c)}/aboutus`,
    },
    { announce_text: 'به نوسان زیاد قیمت توجه کنید.' },
  ];
};

/**
 * Both parts are keyed by `ballot`. In `sentiment` true stands for a bullish vote and false for a
 * bearish one; `channel` only records that a user has voted.
 */
type Votes = { sentiment: Map<string, boolean>; channel: Set<string> };
const votes = sample<Votes>(() => ({ sentiment: new Map(), channel: new Set() }));
/**
 * The order coin, colon, user is relied on elsewhere: tallies search by the start of the key, and
 * the clean-up for a leaving user by its end.
 */
const ballot = (coin: string | number, user: string | number) => `${coin}:${user}`;

whenUserLeaves((userId) => {
  // The colon belongs to the match: without it, user 7 would also take away the votes of user 17.
  const own = (key: string) => key.endsWith(`:${userId}`);
  // Deleting the current key while walking a Map or Set is allowed in JavaScript and skips no
  // other key.
  for (const key of votes.value.sentiment.keys()) if (own(key)) votes.value.sentiment.delete(key);
  for (const key of votes.value.channel) if (own(key)) votes.value.channel.delete(key);
});

/**
 * Adds the stored votes to a base that depends on the coin. If both `random` calls gave 0.5, the
 * bases would be 490 and 270; five stored votes, three of them bullish, would make that 493 and
 * 272.
 */
const sentimentOf = (coinId: number) => {
  const bullish = Math.floor(random(coinId, 51) * 900) + 40;
  // The colon keeps coin 1 from counting the votes of coin 12.
  const own = [...votes.value.sentiment].filter(([key]) => key.startsWith(`${coinId}:`));
  const ups = own.filter(([, isBullish]) => isBullish).length;
  return { bullish: bullish + ups, bearish: Math.floor(random(coinId, 52) * 500) + 20 + own.length - ups };
};

const channelVotesOf = (coinId: number): number => {
  const own = [...votes.value.channel].filter((key) => key.startsWith(`${coinId}:`)).length;
  return Math.floor(random(coinId, 53) * 60) + own;
};

const voteSentiment = async (c: Ctx): Promise<Response> => {
  const body = await readBody(c);
  const { id } = assetOf(c, textOf(body.coin_id));
  // One key per coin and user means that a second vote replaces the first. Both true and the text
  // "true" count as bullish; everything else, a missing value included, counts as bearish.
  votes.value.sentiment.set(ballot(id, currentUser(c).id), body.is_bullish === true || body.is_bullish === 'true');
  return reply(c, sentimentOf(id));
};

const voteChannel = async (c: Ctx): Promise<Response> => {
  const { id } = assetOf(c, textOf((await readBody(c)).coin_id));
  // In a Set a repeated vote changes nothing, so the total can be sent back without asking whether
  // the user had voted before.
  votes.value.channel.add(ballot(id, currentUser(c).id));
  return reply(c, { total_votes: channelVotesOf(id), has_voted: true });
};

/** Pairs of a coin on all exchanges, the one with the largest volume first. */
const topPairs = (c: Ctx): Response => {
  const asset = assetOf(c, c.req.query('base') ?? '');
  const time = now();
  // Any non-empty `quote` narrows the list to IRT, whatever it says. Otherwise the asset's own
  // symbol is taken out, so that bitcoin is not paired with itself through this list.
  const quotes = c.req.query('quote')
    ? ['IRT']
    : ['USDT', 'IRT', 'USDC', 'BTC'].filter((quote) => quote !== asset.symbol);
  // Lower ranks get fewer pairs: rank 50 gives 60 - 10 = 50, and from rank 300 on there are none.
  // A coin without a rank counts as 0 and gets 60.
  const count = asset.deprecated
    ? 0
    : asset.type !== 'coin'
      ? 4
      : asset.slug === 'bitcoin'
        ? 120
        : Math.max(60 - (asset.rank ?? 0) / 5, 0);
  const rows = Array.from({ length: Math.round(count) }, (_, index) => {
    // Also the id of the row. Leaving a thousand numbers to each asset keeps ids apart, as no
    // asset has more than 120 pairs.
    const seed = asset.id * 1000 + index;
    // Exchanges are dealt out in turn and come round again once the list is used up.
    const exchange = exchanges[index % exchanges.length]!;
    // Moves the price by at most 0.3 percent either way for a `random` between 0 and 1. Both
    // currencies use the same factor, so they stay in step.
    const spread = 1 + (random(seed, 1) - 0.5) * 0.006;
    const quote = exchange.country === 'IR' && index % 2 === 0 ? 'IRT' : pick(quotes, seed, 2);
    // Rows differ in shape: `trading_url` is null at index 4, 13, 22 and so on, and the website is
    // a list at odd indexes but a plain text at even ones.
    return {
      id: seed,
      name: `${asset.symbol}/${quote}`,
      price: tidy((priceAt(asset, time) ?? 0) * spread),
      price_irt: tidy((tomanAt(asset, time) ?? 0) * spread),
      trading_url: index % 9 === 4 ? null : `${origin(c)}/quotes/?pair=${asset.symbol}-${quote}`,
      base: { symbol: asset.symbol },
      quote: { symbol: quote },
      source: {
        name: exchange.name,
        fa_name: exchange.faName,
        exchange: {
          id: exchange.id,
          slug: exchange.slug,
          name: exchange.name,
          fa_name: exchange.faName,
          logo_url: exchangeLogo(c, exchange),
          meta: {
            socials: { website: index % 2 ? [`${origin(c)}/landing/bitcoin/`] : `${origin(c)}/landing/bitcoin/` },
          },
        },
      },
    };
  });
  // The count is that of all pairs, not of the page.
  return reply(c, pageOf(c, rows, 20), { count: rows.length });
};

const readerVote = (c: Ctx) => ballot(c.req.query('coin_id') ?? '', c.req.query('owner_id') ?? '');

export const coinRoutes = (api: Api): void => {
  api.forGuests('get', '/exchanges/pairs/top-pairs', topPairs);
  api.forGuests('get', '/market/votes', (c) => {
    const { id } = assetOf(c, c.req.query('coin_id') ?? '');
    return reply(c, { ...sentimentOf(id), user_voted: votes.value.sentiment.has(readerVote(c)) });
  });
  api.forUsers('post', '/market/votes', voteSentiment);
  api.forGuests('get', '/market/votes/channel', (c) => {
    const { id } = assetOf(c, c.req.query('coin_id') ?? '');
    return reply(c, { total_votes: channelVotesOf(id), has_voted: votes.value.channel.has(readerVote(c)) });
  });
  api.forUsers('post', '/market/votes/channel', voteChannel);
  // fewer hold a coin than watch it
  for (const [kind, most] of [
    ['watchlist', 40],
    ['portfolio', 25],
  ] as const) {
    api.forGuests('get', `/market/:id/${kind}/statics`, (c) => {
      const asset = assetOf(c, param(c, 'id'));
      // The share falls with rank. At rank 90, with 40 as the most and a `random` of 0.5, it is 20
      // × 0.368, about 7.36 percent, and the count is 13,464. An unranked asset is treated as rank
      // 300. `most` also goes into `random`, so the two kinds draw separately.
      const share = random(asset.id, most) * most * Math.exp(-(asset.rank ?? 300) / 90);
      return reply(c, { percent: percent(share) }, { count: Math.round(share * 1830) });
    });
  }
  api.forGuests('get', '/market/:slug/coin/notif', (c) => reply(c, warningsOf(c, param(c, 'slug'))));
  // This pattern also fits "/market/votes", so it stands after that path: a router that takes the
  // first match would otherwise look for a coin named "votes".
  api.forGuests('get', '/market/:idOrSlug', coinDetail);
};
