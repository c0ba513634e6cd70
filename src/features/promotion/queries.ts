/*
 * Caches the promotion requests for the screens and the strip. The sticky banner renews itself on
 * a timer counted from its last reply, while the campaign and the buy address wait until their url
 * or slug is known.
 */
import { queryOptions } from '@tanstack/react-query';

import { type Language, useTranlator } from '@/core/language/language';
import { keepFor, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';

import { apiGetBuyButtonUrl, apiGetCampaignDetail, apiGetStickyBanner } from './api';

const STICKY_BANNER_STALE_TIME = STALE.HOURS.FOUR;
/**
 * A reply already due would give zero or less, which React Query does not take as an interval, and
 * the renewal would stop.
 */
const SHORTEST_WAIT = 1000;

type Fetched = { dataUpdatedAt: number; errorUpdatedAt: number };

/** Until the last reply, good or bad, is four hours old. */
export const getStickyBannerWait = ({ dataUpdatedAt, errorUpdatedAt }: Fetched, now = Date.now()) => {
  const fetchedAt = Math.max(dataUpdatedAt, errorUpdatedAt);
  // Both stamps are 0 before the first reply; the sum below would then lie far in the past and
  // give the shortest wait.
  if (!fetchedAt) return STICKY_BANNER_STALE_TIME;
  return Math.max(SHORTEST_WAIT, fetchedAt + STICKY_BANNER_STALE_TIME - now);
};

/** The server answers in the language of the app. */
const getStickyBannerQueryOptions = (language: Language) =>
  queryOptions({
    queryKey: [...QUERY_KEYS.app.stickyBanner, language],
    queryFn: apiGetStickyBanner,
    staleTime: STICKY_BANNER_STALE_TIME,
    gcTime: STICKY_BANNER_STALE_TIME,
    refetchInterval: ({ state }) => getStickyBannerWait(state),
  });

export const useStickyBannerQuery = () => useQuery(getStickyBannerQueryOptions(useTranlator().language));

export const useCampaignDetailQuery = (url: string) =>
  useQuery({
    queryKey: QUERY_KEYS.public.campaignDetail(url),
    // An ended campaign arrives as null, which is kept as data; React Query treats undefined as a
    // failure.
    queryFn: () => apiGetCampaignDetail(url),
    enabled: Boolean(url),
    ...keepFor(STALE.MINUTES.TEN),
  });

export const useBuyButtonQuery = (key: { slug: string; theme: string }) =>
  useQuery({
    queryKey: QUERY_KEYS.public.buyButton(key),
    queryFn: () => apiGetBuyButtonUrl(key),
    enabled: Boolean(key.slug),
    ...keepFor(STALE.MINUTES.TEN),
  });
