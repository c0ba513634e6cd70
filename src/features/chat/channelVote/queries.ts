/*
 * Keeps the votes of a coin in the query cache, one entry for each pair of coin and owner, and
 * brings that entry up to date after a vote.
 */
import { queryOptions, useMutation, useQueryClient } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { sendAndCheck } from '@/data/changes/sendAndCheck';

import { apiGetCoinChannelVotes, apiRegisterCoinChannelVote, type CoinOwner } from './api';

/**
 * Nothing is fetched unless `coinId` is above 0; NaN fails that test too.
 */
const getCoinChannelVotesQueryOptions = (key: CoinOwner) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.coinChannelVotes(key),
    queryFn: () => apiGetCoinChannelVotes(key),
    enabled: key.coinId > 0,
    ...keepFor(STALE.MINUTES.THIRTY),
  });

export const useCoinChannelVotesQuery = (key: CoinOwner) => useQuery(getCoinChannelVotesQueryOptions(key));

/** With the new counts, if they are known. */
const registerVote = (key: CoinOwner) =>
  sendAndCheck(
    () => apiRegisterCoinChannelVote(key.coinId),
    async () => {
      const votes = await apiGetCoinChannelVotes(key);
      // Counts that don't include the user's vote yet are not passed on.
      return votes?.has_voted ? votes : undefined;
    },
  );

export const useRegisterCoinChannelVoteMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: registerVote,
    // Without new counts the former total stays and only `has_voted` is set. With no former entry
    // either, the updater returns undefined, and nothing is written.
    onSuccess: (votes, key) => {
      queryClient.setQueryData(
        getCoinChannelVotesQueryOptions(key).queryKey,
        (former) => votes ?? (former && { ...former, has_voted: true }),
      );
    },
  });
};
