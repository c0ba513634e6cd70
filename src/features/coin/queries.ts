import { queryOptions, useMutation, useQueryClient } from '@tanstack/react-query';

import { figures, keepFor, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { sendAndCheck } from '@/data/changes/sendAndCheck';
import type { Numeric } from '@/data/coins/numeric';

import {
  apiGetCoinDetail,
  apiGetCoinPortfolioStatistics,
  apiGetCoinVotes,
  apiGetCoinWarnings,
  apiGetCoinWatchlistStatistics,
  apiRegisterCoinVote,
  type CoinOwner,
} from './api';
import { readVoteCounts } from './models';

const halfAnHour = { ...keepFor(STALE.MINUTES.THIRTY), ...figures };

type Switch = { enabled?: boolean };

export const getCoinDetailQueryOptions = (idOrSlug: Numeric) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.coinDetail(idOrSlug),
    queryFn: () => apiGetCoinDetail(idOrSlug),
    ...halfAnHour,
  });

export const useCoinDetailQuery = ({ idOrSlug, enabled = true }: { idOrSlug: Numeric } & Switch) =>
  useQuery({ ...getCoinDetailQueryOptions(idOrSlug), enabled: enabled && Boolean(idOrSlug) });

export const getCoinWarningsQueryOptions = (slug: string) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.coinWarnings(slug),
    queryFn: () => apiGetCoinWarnings(slug),
    ...halfAnHour,
  });

export const useCoinWarningsQuery = ({ slug, enabled = true }: { slug: string } & Switch) =>
  useQuery({ ...getCoinWarningsQueryOptions(slug), enabled: enabled && Boolean(slug) });

export const getCoinWatchlistStatisticsQueryOptions = (coinId: number) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.coinWatchlistStats(coinId),
    queryFn: () => apiGetCoinWatchlistStatistics(coinId),
    ...halfAnHour,
  });

export const useCoinWatchlistStatisticsQuery = ({ coinId, enabled = true }: { coinId: number } & Switch) =>
  useQuery({ ...getCoinWatchlistStatisticsQueryOptions(coinId), enabled: enabled && Boolean(coinId) });

export const getCoinPortfolioStatisticsQueryOptions = (coinId: number) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.coinPortfolioStats(coinId),
    queryFn: () => apiGetCoinPortfolioStatistics(coinId),
    ...halfAnHour,
  });

export const useCoinPortfolioStatisticsQuery = ({ coinId, enabled = true }: { coinId: number } & Switch) =>
  useQuery({ ...getCoinPortfolioStatisticsQueryOptions(coinId), enabled: enabled && Boolean(coinId) });

export const getCoinVotesQueryOptions = ({ coinId, ownerId }: CoinOwner) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.coinVotes({ coinId, ownerId }),
    queryFn: () => apiGetCoinVotes({ coinId, ownerId }),
    ...halfAnHour,
  });

export const useCoinVotesQuery = ({ coinId, ownerId, enabled = true }: CoinOwner & Switch) =>
  useQuery({ ...getCoinVotesQueryOptions({ coinId, ownerId }), enabled: enabled && Boolean(coinId) });

type CoinVote = CoinOwner & { isBullish: boolean };

const registerVote = ({ isBullish, ...key }: CoinVote) =>
  sendAndCheck(
    () => apiRegisterCoinVote({ coinId: key.coinId, isBullish }),
    async () => {
      const votes = await apiGetCoinVotes(key);
      return votes?.user_voted ? { status: 'success', data: votes } : undefined;
    },
  );

/** The reply brings the new counts, so the screen needs no further request. */
export const useRegisterCoinVoteMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: registerVote,
    onSuccess: ({ status, data }, { coinId, ownerId }) => {
      if (status !== 'success' || !data) return;
      queryClient.setQueryData(getCoinVotesQueryOptions({ coinId, ownerId }).queryKey, (former) => {
        const counts = readVoteCounts(data) ?? former;
        return counts && { ...counts, user_voted: true };
      });
    },
  });
};
