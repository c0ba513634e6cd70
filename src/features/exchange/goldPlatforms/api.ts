/*
 * Fetches gold platforms as a page, one by one, or as the pairs of a platform. The three calls go
 * through `get`, which turns a cancelled request into an error, so what follows deals with real
 * replies only. Each then checks the shape of `data` and throws when it is not usable.
 */
import { Get, type RequestOptions } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { RequestPriority } from '@/data/requests/queue';
import { readRecord } from '@/data/requests/readers';

import { type GoldPlatformPage, type GoldPlatformPair, type GoldPlatformRecord, hasGoldPlatformId } from './models';

const GOLD_PLATFORMS_SORT = 'rank_asc';

/**
 * The signal is looked at again after the reply, so an answer that arrives after an abort is
 * refused too.
 */
const get = async (options: RequestOptions) => {
  const reply = await Get({ ...options, isPublic: true }).promise;
  if (options.signal?.aborted || 'cancelled' in reply) throw new Error('Gold platform request cancelled');
  return reply;
};

type Page = { limit: number; offset: number; signal?: AbortSignal };

export const apiGetGoldPlatforms = async ({ limit, offset, signal }: Page): Promise<GoldPlatformPage> => {
  const query = { limit, offset, sort: GOLD_PLATFORMS_SORT };
  const { data, meta } = await get({ url: '/gold-platforms', query, signal });
  if (!Array.isArray(data)) throw new Error('Invalid gold platforms response');
  // A missing count becomes NaN and `total` is left out. `received` counts the rows before
  // filtering: 20 rows of which one has no id give 19 items and a `received` of 20.
  const total = Number(readRecord(meta).count);
  return {
    items: data.filter(hasGoldPlatformId) as GoldPlatformRecord[],
    received: data.length,
    ...(Number.isFinite(total) && { total }),
  };
};

/**
 * Unlike the rows of a list, which are dropped one by one, a single record without an id fails the
 * whole call.
 */
export const apiGetGoldPlatformDetail = async (idOrSlug: number | string, signal?: AbortSignal) => {
  const url = `/gold-platforms/${pathSegment(idOrSlug)}`;
  const { data } = await get({ url, priority: RequestPriority.HIGH, signal });
  if (!hasGoldPlatformId(data)) throw new Error('Invalid gold platform response');
  return data as GoldPlatformRecord;
};

/**
 * Pairs are kept by the id of their `base`; an entry without one is left out.
 */
export const apiGetGoldPlatformPairs = async (slug: string, signal?: AbortSignal) => {
  const { data } = await get({ url: '/gold-platforms/pairs', query: { financial_provider: slug }, signal });
  if (!Array.isArray(data)) throw new Error('Invalid gold platform pairs response');
  return data.filter((pair) => hasGoldPlatformId(readRecord(pair).base)) as GoldPlatformPair[];
};
