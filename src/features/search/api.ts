/*
 * Sends searches to the search service, either in one collection or in several at once for a
 * preview. Both ways address the service through toService and turn the hits into the app's
 * records with readHits.
 */
import { searchURL } from '@/data/requests/addresses';
import { Get, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { RequestPriority } from '@/data/requests/queue';
import { readRecord } from '@/data/requests/readers';

import type { SearchCollectionSpec } from './collections';
import { readHits, type SearchResults } from './models';

/**
 * Sent as per_page and applied again to the reply, so a longer one is still cut to three.
 */
const PREVIEW = 3;

/**
 * Used by the preview only; a search in one collection sends just its preset.
 */
const sorts = {
  asset: 'rank:asc',
  news: 'create_date:desc',
  article: 'create_date:desc',
  idea: 'create_date:desc',
  exchange: 'rank:asc',
  'gold-platforms': undefined,
};

/** The service has a key of its own: the user's sign-in is none of its business, and a refused key does not end it. */
const toService = (apiKey: string) => ({
  customBaseUrl: searchURL,
  customHeaders: { 'X-TYPESENSE-API-KEY': apiKey, Authorization: '' },
  hasPrices: true,
});

type Search = { apiKey: string; query: string };

export const apiSearchCollection = async ({ apiKey, query, collection, preset }: Search & SearchCollectionSpec) => {
  const url = `/collections/${pathSegment(collection)}/documents/search`;
  const { data } = await Get({ ...toService(apiKey), url, query: { q: query, preset } }, false).promise;
  return readHits(collection, readRecord(data).hits);
};

/** The first results of each collection. */
export const apiMultiSearch = async ({
  apiKey,
  query,
  collections,
}: Search & { collections: SearchCollectionSpec[] }): Promise<Partial<SearchResults>> => {
  // Replies carry no name that is read here: the reply at index 1 belongs to the collection at
  // index 1. This list must therefore keep the order of collections, with none left out.
  const searches = collections.map(({ collection, preset }) => ({
    collection,
    q: query,
    preset,
    per_page: PREVIEW,
    sort_by: sorts[collection],
  }));
  const request = {
    ...toService(apiKey),
    url: '/multi_search',
    body: { searches },
    priority: RequestPriority.HIGH,
    isQuestion: true,
  };
  const { results } = readRecord((await Post(request, false).promise).data);
  // Anything but a list counts as no replies, and each collection still gets its entry in the
  // result.
  const replies: unknown[] = Array.isArray(results) ? results : [];
  return Object.fromEntries(
    collections.map(({ collection }, index) => [
      collection,
      readHits(collection, readRecord(replies[index]).hits).slice(0, PREVIEW),
    ]),
  );
};
