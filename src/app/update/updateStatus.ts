/*
 * Fetches the update status, checks it and keeps it in the query cache. The raw response is
 * normalised inside the query function, so readers get a complete UpdateStatus, and a malformed
 * one becomes a failed query.
 */
import { keepFor, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { Get } from '@/data/requests/http';
import { RequestPriority } from '@/data/requests/queue';
import { readRecord, readText } from '@/data/requests/readers';

export type UpdateStatus = {
  /** A newer version exists. */
  update: boolean;
  /** This version may no longer be used. */
  force: boolean;
  adivery: boolean;
  version: string;
  clear_cache: boolean;
  description: string;
};

export const normalizeUpdateResponse = ({ data }: { data?: unknown }): UpdateStatus => {
  const { update, force, adivery, version, clear_cache: clearCache, description } = readRecord(data);
  // These two flags decide whether the prompt appears and whether it can be closed, so nothing is
  // assumed for them: a missing flag or the text 'true' throws. The other fields fall back
  // instead.
  if (typeof update !== 'boolean' || typeof force !== 'boolean') throw new Error('Invalid update status response');
  return {
    update,
    force,
    adivery: adivery === true,
    version: readText(version),
    clear_cache: clearCache === true,
    description: readText(description),
  };
};

const apiGetUpdateStatus = async () =>
  normalizeUpdateResponse(await Get({ url: '/setting', isPublic: true, priority: RequestPriority.HIGH }).promise);

/**
 * Without a status, as while the first request is still running, there is nothing to show.
 */
export const shouldShowUpdateModal = (status?: UpdateStatus) => Boolean(status?.force || status?.update);

export const useUpdateStatusQuery = () =>
  useQuery({
    queryKey: QUERY_KEYS.app.update,
    queryFn: apiGetUpdateStatus,
    ...keepFor(STALE.HOURS.FOUR),
    refetchInterval: STALE.HOURS.FOUR,
    refetchOnReconnect: true,
  });
