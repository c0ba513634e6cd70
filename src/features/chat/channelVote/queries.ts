import { queryOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { QUERY_KEYS } from '@/data/cache/queryKeys';

import { apiGetCoinChannelVotes, apiRegisterCoinChannelVote, CoinChannelVotes, type CoinOwner } from './api';

const getCoinChannelVotesQueryOptions = (key: CoinOwner) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.coinChannelVotes(key),
    queryFn: () => apiGetCoinChannelVotes(key),
    enabled: key.coinId > 0,
    ...keepFor(STALE.MINUTES.THIRTY),
  });

export const useCoinChannelVotesQuery = (key: CoinOwner) => useQuery(getCoinChannelVotesQueryOptions(key));

/** The reply brings the new counts, so the screen needs no further request. */
export const useRegisterCoinChannelVoteMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: ({ coinId }: CoinOwner) => apiRegisterCoinChannelVote(coinId),
    onSuccess: ({ data }, key) => {
      queryClient.setQueryData(
        getCoinChannelVotesQueryOptions(key).queryKey,
        (former) => CoinChannelVotes(data) ?? (former && { ...former, has_voted: true }),
      );
    },
  });
};
