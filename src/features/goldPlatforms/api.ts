/*
 * Requests the list of gold platforms, a single platform, and the price pairs of a platform, and
 * turns the answers into models. Each call is a public `Get` that takes an abort signal. An answer
 * of the wrong shape throws, so the caller gets a failure and not an empty result.
 */
import { Get } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { RequestPriority } from '@/data/requests/queue';
import { readNumber, readRecord, readRows } from '@/data/requests/readers';

import { type GoldPlatformPage, GoldPlatformPair, GoldPlatformRecord } from './models';

const GOLD_PLATFORMS_SORT = 'rank_asc';

type Page = { limit: number; offset: number; signal?: AbortSignal };

export const apiGetGoldPlatforms = async ({ limit, offset, signal }: Page): Promise<GoldPlatformPage> => {
  const query = { limit, offset, sort: GOLD_PLATFORMS_SORT };
  const { data, meta } = await Get({ url: '/gold-platforms', query, isPublic: true, signal }).promise;
  if (!Array.isArray(data)) throw new Error('Invalid gold platforms response');
  // `received` counts the rows as they were sent, before parsing, so paging by offset need not
  // depend on the length of `items`.
  return {
    items: readRows(data, GoldPlatformRecord),
    received: data.length,
    total: readNumber(readRecord(meta).count),
  };
};

export const apiGetGoldPlatformDetail = async (idOrSlug: number | string, signal?: AbortSignal) => {
  const url = `/gold-platforms/${pathSegment(idOrSlug)}`;
  const { data } = await Get({ url, isPublic: true, priority: RequestPriority.HIGH, signal }).promise;
  const platform = GoldPlatformRecord(data);
  // The model gives nothing back for data it cannot accept; throwing here means that callers
  // always get a platform.
  if (!platform) throw new Error('Invalid gold platform response');
  return platform;
};

export const apiGetGoldPlatformPairs = async (slug: string, signal?: AbortSignal) => {
  const query = { financial_provider: slug };
  const { data } = await Get({ url: '/gold-platforms/pairs', query, isPublic: true, signal }).promise;
  if (!Array.isArray(data)) throw new Error('Invalid gold platform pairs response');
  return readRows(data, GoldPlatformPair);
};
