/*
 * Serves text search over named collections, one query at a time or several in one request. Both
 * routes check the key and pass on to find, which asks the collection for its entries, keeps those
 * with a matching text and builds documents for as many as the limit allows. No index is kept:
 * entries are made anew for each search, so they follow the current data. Hits stay in the order
 * of their collection; there is no ranking.
 */
import { Hono } from 'hono';

import { channelOf, percent, tidy } from './coinRows.ts';
import { commentCount } from './comments.ts';
import { assets } from './data/assets.ts';
import { exchanges } from './data/exchanges.ts';
import { goldPlatformNames } from './data/goldPlatforms.ts';
import { changeOver, now, priceAt, tomanAt } from './data/prices.ts';
import { SEARCH_KEY } from './data/remoteConfiguration.ts';
import { exchangeRecord } from './exchanges.ts';
import { goldPlatformRecord } from './goldPlatforms.ts';
import { type Ctx, type Env, origin, param, readBody, unauthorized } from './http.ts';
import { topicDocuments } from './hub.ts';
import { articles, news, newsLikes } from './news.ts';
import { toSearchText } from './searchText.ts';
import { topicTagOf } from './topicTags.ts';

/**
 * The limit when a search names none; in a multi-search, per_page replaces it for its own entry.
 */
const HITS = 30;

/** A searchable entry: the texts that are searched, and the document, made only when it is a hit. */
type Entry = { texts: (string | undefined)[]; document: () => object };

const scene = (c: Ctx, name: string) => `${origin(c)}/cr-yrne/img/scenes/720x400/${name}`;

/**
 * The keys are the collection names that clients send. A new collection needs only a function here
 * that returns entries.
 */
const collections: Record<string, (c: Ctx) => Entry[]> = {
  asset: () => {
    // Read once for the whole search, so the prices and changes of all hits belong to the same
    // instant.
    const time = now();
    return assets.map((asset) => ({
      texts: [asset.name, asset.faName, asset.symbol],
      document: () => ({
        asset_id: asset.id,
        name: asset.name,
        fa_name: asset.faName ?? asset.name,
        symbol: asset.symbol,
        rank: asset.rank,
        channel: channelOf(asset),
        topic_tag: topicTagOf(asset),
        metrics: {
          cmc: {
            price: tidy(priceAt(asset, time)),
            price_irt: tidy(tomanAt(asset, time)),
            price_change_percent_24h: percent(changeOver(asset, '24h', time)),
          },
        },
      }),
    }));
  },
  news: (c) =>
    news.value.map((item) => ({
      texts: [item.title, item.summary],
      document: () => ({
        news_id: item.id,
        entity_id: item.id,
        title: item.title,
        thumbnail_url: scene(c, `news-${item.id}`),
        image_url: scene(c, `news-${item.id}`),
        link: `${origin(c)}/quotes/?news=${item.id}`,
        create_date: item.created,
        ...newsLikes(item),
        comment_count: commentCount('e', item.id),
        short_description: item.summary,
      }),
    })),
  article: (c) =>
    articles.value.map((article) => ({
      texts: [article.title],
      document: () => ({
        article_id: article.id,
        title: article.title,
        image_url: scene(c, `article-${article.id}`),
        short_description: 'درسی کوتاه از آکادمی قولورا',
        link: `${origin(c)}/beginners/?article=${article.id}`,
        create_date: article.created,
      }),
    })),
  idea: (c) => topicDocuments(c),
  exchange: (c) =>
    exchanges.map((exchange) => ({
      texts: [exchange.name, exchange.faName, exchange.slug],
      document: () => {
        // The number moves to exchange_id and the id gets a prefix: 3 becomes "exchange-3". Gold
        // platforms do the same with "gold-", so equal numbers in the two collections still give
        // different ids.
        const { id, ...record } = exchangeRecord(c, exchange);
        return { ...record, id: `exchange-${id}`, exchange_id: id };
      },
    })),
  'gold-platforms': (c) =>
    goldPlatformNames.map(({ name, faName }, index) => ({
      texts: [name, faName],
      document: () => {
        // Platforms are numbered from 1 by their place in the list of names, so the order of that
        // list decides which record a name gets.
        const { id, ...record } = goldPlatformRecord(c, index + 1);
        return { ...record, id: `gold-${id}`, gold_platform_id: id };
      },
    })),
};

/** Whether a word of the text begins with what was typed. */
const begins = (text: string | undefined, query: string) =>
  text !== undefined && ` ${toSearchText(text)}`.includes(` ${query}`);

const find = (c: Ctx, collection: string, q: string, limit = HITS) => {
  const query = toSearchText(q).trim();
  // An unknown collection gives no hits instead of an error, and an empty query lets every entry
  // through. Otherwise a word must begin with the query: " bitcoin cash" contains " ca" but not "
  // coin". The cut comes before the documents are made, so entries beyond the limit cost no price
  // lookups.
  const hits = (collections[collection]?.(c) ?? [])
    .filter(({ texts }) => !query || texts.some((text) => begins(text, query)))
    .slice(0, limit)
    .map(({ document }) => ({ document: document() }));
  return { hits };
};

type Search = { collection: string; q?: string; per_page?: number };

/**
 * Throws when the header is missing or differs. Both routes call it first, so a refused
 * multi-search does not even have its body read.
 */
const checkKey = (c: Ctx): void => {
  if (c.req.header('x-typesense-api-key') !== SEARCH_KEY) throw unauthorized();
};

export const search = new Hono<Env>()
  .get('/collections/:collection/documents/search', (c) => {
    checkKey(c);
    return c.json(find(c, param(c, 'collection'), c.req.query('q') ?? ''));
  })
  .post('/multi_search', async (c) => {
    checkKey(c);
    // Without searches the results are empty. Otherwise there is one result per search, in the
    // same order, which lets the client pair them by position. A missing per_page arrives as
    // undefined and so falls back to HITS.
    const { searches } = (await readBody(c)) as { searches?: Search[] };
    return c.json({
      results: (searches ?? []).map((entry) => find(c, entry.collection, entry.q ?? '', entry.per_page)),
    });
  });
