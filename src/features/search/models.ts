/*
 * Turns the untyped hits of a search into coins, texts or places. readHits picks the reader of the
 * collection, unwraps the document of each hit and gathers what the reader makes of it. A reader
 * gives up only when there is no readable id; other gaps become empty text or undefined, so a
 * sparse document still yields a row. The result types are derived from the table of readers, so a
 * change in what a reader returns reaches every user of SearchResults.
 */
import { readPricedAt } from '@/data/coins/pricedAt';
import { newImageURL } from '@/data/requests/addresses';
import { readId, readKey, readList, readMoment, readNumber, readRecord, readText } from '@/data/requests/readers';
import { findPictureAddress } from '@/ui/images/pictureAddress';

import type { CollectionName } from './collections';

type Document = Record<string, unknown>;

/** A coin as the coin rows and the recent coins take it. A figure that nobody sent is absent. */
export type SearchCoinResult = {
  id: number;
  name: string;
  fa_name: string;
  symbol: string;
  logo: string;
  rank?: number;
  usd?: number;
  toman?: number;
  pricedAt: number;
  price_change_percent_24h?: number;
};

/** News, an article or an analysis. */
export type SearchTextResult = {
  /**
   * May be text as well as a number, so it is read with readKey, where coins and places use
   * readId.
   */
  id: string | number;
  title: string;
  imageUrl: string;
  /** Of its page in the hub; only analyses open there. */
  url: string;
  createdAt?: number;
  /** What an analysis is about. */
  coinIds: number[];
};

/** An exchange or a gold platform. */
export type SearchPlaceResult = {
  id: number;
  name: string;
  fa_name: string;
  logo: string;
  assets?: number;
  pairs?: number;
};

const readCoin = (document: Document): SearchCoinResult | undefined => {
  const id = readId(document.asset_id);
  // Either level may be missing; the coin is then still listed, only without its figures.
  const figures = readRecord(readRecord(document.metrics).cmc);
  return id === undefined
    ? undefined
    : {
        id,
        name: readText(document.name),
        fa_name: readText(document.fa_name),
        symbol: readText(document.symbol),
        logo: `${newImageURL}/${id}/64x64.png`,
        rank: readNumber(document.rank),
        usd: readNumber(figures.price),
        toman: readNumber(figures.price_irt),
        pricedAt: readPricedAt(figures),
        price_change_percent_24h: readNumber(figures.price_change_percent_24h),
      };
};

/**
 * The three kinds of text differ only in the field that holds their id, so this takes the field's
 * name and returns the reader.
 */
const readTextResult =
  (idField: string) =>
  (document: Document): SearchTextResult | undefined => {
    const id = readKey(document[idField]);
    // The thumbnail is preferred, and the full image is used only when the thumbnail's text is
    // empty.
    return id === undefined
      ? undefined
      : {
          id,
          title: readText(document.title),
          imageUrl: readText(document.thumbnail_url) || readText(document.image_url),
          url: readText(document.post_url),
          createdAt: readMoment(document.create_date),
          coinIds: readList(document.coins, (coin) => readId(readRecord(coin).id)),
        };
  };

const readPlace =
  (idField: string) =>
  (document: Document): SearchPlaceResult | undefined => {
    // The general id is used only when the collection's own field is null or absent, not when that
    // field holds something unreadable.
    const id = readId(document[idField] ?? document.id);
    // A logo comes as a record of sizes or as a plain value: { '64x64': 'a.png' } gives 'a.png',
    // and a plain 'b.png' is taken as it is.
    const logo = readRecord(document.logo_url)['64x64'] ?? document.logo_url;
    // An asset count of 0 becomes undefined, which PlaceResult writes as unknown, while a pair
    // count of 0 stays 0 and is shown.
    return id === undefined
      ? undefined
      : {
          id,
          name: readText(document.name) || readText(document.display_name),
          fa_name: readText(document.fa_name) || readText(document.display_name),
          logo: findPictureAddress(logo) ?? '',
          assets: readNumber(document.asset_count) || undefined,
          pairs: readNumber(document.pair_count),
        };
  };

/**
 * With satisfies, a collection without a reader fails to compile, yet each reader keeps its own
 * return type for SearchResults to build on.
 */
const readers = {
  asset: readCoin,
  news: readTextResult('news_id'),
  article: readTextResult('article_id'),
  idea: readTextResult('idea_id'),
  exchange: readPlace('exchange_id'),
  'gold-platforms': readPlace('gold_platform_id'),
} satisfies Record<CollectionName, (document: Document) => unknown>;

export type SearchResults = { [Name in CollectionName]: NonNullable<ReturnType<(typeof readers)[Name]>>[] };

/** The results in a reply's hits; one without identity leads nowhere and is left out. */
export const readHits = <Name extends CollectionName>(collection: Name, hits: unknown) => {
  // Looking up a reader by a generic name loses the tie between name and result, so the reader is
  // called through a wider type and the cast below restores the tie.
  const readDocument: (document: Document) => unknown = readers[collection];
  return readList(hits, (hit) => readDocument(readRecord(readRecord(hit).document))) as SearchResults[Name];
};
