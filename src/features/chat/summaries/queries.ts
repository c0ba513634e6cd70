/*
 * Fetches the coin and exchange summaries of a channel and caches them already normalized. Both
 * hooks go through one request function and share the same freshness, differing in the path, the
 * names sent along and the normalizer.
 */
import { STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { chatBaseUrl } from '@/data/requests/addresses';
import { Get } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';

import { normalizeCoinSummary, normalizeExchangeSummary } from './models';

/**
 * Sent with the request and part of both cache keys, so another period would not reuse answers
 * cached for this one.
 */
const PERIOD_DAYS = 30;

/**
 * The period is spread in last, so the given names can't replace it.
 */
const getSummary = async (channelId: number, kind: 'coin' | 'exchange', names: Record<string, string>) => {
  const url = `/channels/${pathSegment(channelId)}/${kind}-summary`;
  const query = { ...names, period_days: PERIOD_DAYS };
  return (await Get({ url, query, isPublic: true, customBaseUrl: chatBaseUrl }).promise).data;
};

/**
 * An answer counts as fresh for as long as an unused one is kept, and returning to the window
 * doesn't refetch it.
 */
const freshness = { staleTime: STALE.MINUTES.FIVE, gcTime: STALE.MINUTES.FIVE, refetchOnWindowFocus: false };

export type CoinSummaryKey = { channelId: number; coinName: string; coinSymbol: string };

/**
 * Nothing is requested until the channel and both names are known; 0 and '' count as unknown.
 */
export const useCoinSummaryQuery = ({ channelId, coinName, coinSymbol }: CoinSummaryKey) =>
  useQuery({
    queryKey: QUERY_KEYS.chat.coinSummary(channelId, PERIOD_DAYS),
    queryFn: async () =>
      normalizeCoinSummary(await getSummary(channelId, 'coin', { coin_name: coinName, coin_symbol: coinSymbol })),
    enabled: Boolean(channelId && coinName && coinSymbol),
    ...freshness,
  });

export const useExchangeSummaryQuery = ({ channelId, exchangeName }: { channelId: number; exchangeName: string }) =>
  useQuery({
    queryKey: QUERY_KEYS.chat.exchangeSummary(channelId, exchangeName, PERIOD_DAYS),
    queryFn: async () =>
      normalizeExchangeSummary(await getSummary(channelId, 'exchange', { exchange_name: exchangeName })),
    enabled: Boolean(channelId && exchangeName),
    ...freshness,
  });
