import { queryOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { isRetryableRequestError } from '@/data/requests/errors';

import { apiGetCoinChannelVotes, apiRegisterCoinChannelVote, type CoinOwner } from './api';

const getCoinChannelVotesQueryOptions = (key: CoinOwner) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.coinChannelVotes(key),
    queryFn: () => apiGetCoinChannelVotes(key),
    enabled: key.coinId > 0,
    ...keepFor(STALE.MINUTES.THIRTY),
  });

export const useCoinChannelVotesQuery = (key: CoinOwner) => useQuery(getCoinChannelVotesQueryOptions(key));

/** With the new counts, if they are known. */
const registerVote = async (key: CoinOwner) => {
  try {
    return await apiRegisterCoinChannelVote(key.coinId);
  } catch (failure) {
    // perhaps only the reply was lost
    const votes = isRetryableRequestError(failure) ? await apiGetCoinChannelVotes(key).catch(() => null) : null;
    if (!votes?.has_voted) throw failure;
    return votes;
  }
};

export const useRegisterCoinChannelVoteMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: registerVote,
    onSuccess: (votes, key) => {
      queryClient.setQueryData(
        getCoinChannelVotesQueryOptions(key).queryKey,
        (former) => votes ?? (former && { ...former, has_voted: true }),
      );
    },
  });
};
