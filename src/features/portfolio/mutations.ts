import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';

import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { renewQuietly } from '@/data/cache/renewQuietly';
import { lookBriefly } from '@/data/changes/sendAndCheck';
import { createOnce, findNew, UnknownOutcome } from '@/data/publishing/lostAnswer';
import { isRefusal, retryOnce } from '@/data/requests/errors';

import {
  apiCreatePortfolio,
  apiDeletePortfolio,
  apiDeletePortfolioAsset,
  apiDeletePortfolioTransaction,
  apiEditPortfolioTransaction,
  apiGetPortfolioDetail,
  apiGetPortfolioList,
  apiRenamePortfolio,
} from './api';
import { changeCachedPortfolio, getPortfolioDetailQueryOptions } from './queries';
import { recordTransaction } from './recordTransaction';

type Changed = { portfolioId?: string; assetId?: number };

/** Renews what screens show, and waits for it. Never fails. */
const invalidatePortfolioQueries = async (queryClient: QueryClient, { portfolioId, assetId }: Changed = {}) => {
  const { user } = QUERY_KEYS;
  const keys: unknown[][] = [user.defaultPortfolio, user.portfolioList];
  if (portfolioId) keys.push(user.portfolioDetail(portfolioId), user.portfolioCharts(portfolioId));
  if (portfolioId && assetId) {
    keys.push(user.portfolioAssetSummary(portfolioId, assetId), user.portfolioTransactions(portfolioId, assetId));
  }
  await Promise.allSettled(keys.map((queryKey) => queryClient.invalidateQueries({ queryKey })));
};

/** A change after which every sum of its portfolio is another. */
const useChange = <Variables extends Changed>(
  send: (variables: Variables) => Promise<unknown>,
  retry?: typeof retryOnce,
) => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: send,
    retry,
    onSuccess: (_reply, variables) => {
      if (variables.portfolioId) changeCachedPortfolio(queryClient, variables.portfolioId, { isBehind: true });
      // a slow line keeps nobody waiting for what is marked as behind
      return lookBriefly(() => invalidatePortfolioQueries(queryClient, variables));
    },
    onError: (failure, variables) => {
      // the server may have taken the change
      if (!isRefusal(failure)) void invalidatePortfolioQueries(queryClient, variables);
    },
  });
};

type Deletion = Parameters<typeof apiDeletePortfolioTransaction>[0] & { assetId: number };

export const useCreatePortfolioTransactionMutation = () => useChange(recordTransaction);
export const useEditPortfolioTransactionMutation = () => useChange(apiEditPortfolioTransaction, retryOnce);
export const useDeletePortfolioTransactionMutation = () =>
  useChange<Deletion>(apiDeletePortfolioTransaction, retryOnce);
export const useDeletePortfolioAssetMutation = () => useChange(apiDeletePortfolioAsset, retryOnce);

type NewPortfolio = {
  name: string;
  /** Those that were there before, by their ids; absent when nobody knows. */
  known?: readonly string[];
};

const createPortfolio = ({ name, known }: NewPortfolio) =>
  createOnce({
    name: `portfolio ${name.trim()}`,
    create: () => apiCreatePortfolio(name),
    find: async () => {
      const created = await findNew(apiGetPortfolioList, name, known);
      return created && apiGetPortfolioDetail(created.id).catch(() => null);
    },
  });

export const useCreatePortfolioMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: createPortfolio,
    onSuccess: async (portfolio) => {
      if (portfolio) queryClient.setQueryData(getPortfolioDetailQueryOptions(portfolio.id).queryKey, portfolio);
      await invalidatePortfolioQueries(queryClient);
    },
    onError: (failure) => {
      if (failure instanceof UnknownOutcome) void renewQuietly(QUERY_KEYS.user.portfolioList);
    },
  });
};

export const useRenamePortfolioMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: apiRenamePortfolio,
    retry: retryOnce,
    onSuccess: async (name, { portfolioId }) => {
      changeCachedPortfolio(queryClient, portfolioId, { name });
      await invalidatePortfolioQueries(queryClient, { portfolioId });
    },
  });
};

export const useDeletePortfolioMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: apiDeletePortfolio,
    retry: retryOnce,
    onSuccess: async (_reply, portfolioId) => {
      await invalidatePortfolioQueries(queryClient);
      queryClient.removeQueries({ queryKey: QUERY_KEYS.user.portfolioDetail(portfolioId) });
    },
  });
};
