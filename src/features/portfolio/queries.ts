import { type QueryClient, queryOptions } from '@tanstack/react-query';

import { checkJwtIsExist } from '@/core/utils/account';
import { figures, keepFor, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { readCachedJson, writeUserJson } from '@/data/cache/snapshots';
import { isNotFound } from '@/data/requests/errors';
import { readList } from '@/data/requests/readers';
import { useIsSignedIn } from '@/data/session/owner';

import {
  apiGetDefaultPortfolio,
  apiGetPortfolioAssetSummary,
  apiGetPortfolioChart,
  apiGetPortfolioDetail,
  apiGetPortfolioList,
  apiGetPortfolioTransactions,
} from './api';
import { normalizePortfolio, normalizePortfolioEntry, type PortfoModel } from './models';

const DEFAULT_SNAPSHOT = 'cached_default_portfolio';
const LIST_SNAPSHOT = 'cached_portfolio_list';

const readSnapshot = (key: string) => (checkJwtIsExist() ? readCachedJson(key) : undefined);

const fetchDefaultPortfolio = async () => {
  const portfolio = await apiGetDefaultPortfolio().catch((failure: unknown) => {
    if (isNotFound(failure)) return null;
    throw failure;
  });
  writeUserJson(DEFAULT_SNAPSHOT, portfolio);
  return portfolio;
};

export const getDefaultPortfolioQueryOptions = () =>
  queryOptions({
    queryKey: QUERY_KEYS.user.defaultPortfolio,
    queryFn: fetchDefaultPortfolio,
    initialData: () => {
      const snapshot = readSnapshot(DEFAULT_SNAPSHOT);
      return snapshot === undefined ? undefined : normalizePortfolio(snapshot);
    },
    ...keepFor(STALE.MINUTES.FIFTEEN),
    ...figures,
  });

/** What the app itself knows of a portfolio before the server tells it: on screen and at the next start. */
export const changeCachedPortfolio = (queryClient: QueryClient, id: string, change: Partial<PortfoModel>) => {
  const standard = getDefaultPortfolioQueryOptions().queryKey;
  for (const queryKey of [standard, getPortfolioDetailQueryOptions(id).queryKey]) {
    const { data, dataUpdatedAt: updatedAt } = queryClient.getQueryState(queryKey) ?? {};
    if (data?.id !== id) continue;
    queryClient.setQueryData(queryKey, { ...data, ...change }, { updatedAt });
    if (queryKey === standard) writeUserJson(DEFAULT_SNAPSHOT, { ...data, ...change });
  }
};

/** Null for a user without a portfolio. */
export const useDefaultPortfolioQuery = () =>
  useQuery({ ...getDefaultPortfolioQueryOptions(), enabled: useIsSignedIn() });

const fetchPortfolioList = async ({ signal }: { signal: AbortSignal }) => {
  const list = await apiGetPortfolioList(signal);
  writeUserJson(LIST_SNAPSHOT, list);
  return list;
};

export const usePortfolioListQuery = () =>
  useQuery({
    queryKey: QUERY_KEYS.user.portfolioList,
    queryFn: fetchPortfolioList,
    initialData: () => {
      const snapshot = readSnapshot(LIST_SNAPSHOT);
      return snapshot === undefined ? undefined : readList(snapshot, normalizePortfolioEntry);
    },
    ...keepFor(STALE.MINUTES.FIFTEEN),
    ...figures,
    enabled: useIsSignedIn(),
  });

/** The ids of the portfolios that were there when a page began to create one. */
export const usePortfoliosBefore = (enabled: boolean) =>
  useQuery({
    queryKey: QUERY_KEYS.user.portfoliosBefore,
    queryFn: async ({ signal }) => (await apiGetPortfolioList(signal)).map(({ id }) => id),
    enabled,
    staleTime: Infinity,
    gcTime: 0,
  }).data;

export const getPortfolioDetailQueryOptions = (portfolioId: string) =>
  queryOptions({
    queryKey: QUERY_KEYS.user.portfolioDetail(portfolioId),
    queryFn: () => apiGetPortfolioDetail(portfolioId),
    ...keepFor(STALE.MINUTES.FIVE),
    ...figures,
  });

export const usePortfolioDetailQuery = (portfolioId = '') =>
  useQuery({
    ...getPortfolioDetailQueryOptions(portfolioId),
    enabled: useIsSignedIn() && portfolioId !== '',
  });

/** Any portfolio of the user, from the query that holds it already. */
export const usePortfolioQuery = (portfolioId: string) => {
  const standard = useDefaultPortfolioQuery();
  const isStandard = standard.data?.id === portfolioId;
  const other = usePortfolioDetailQuery(isStandard ? undefined : portfolioId);
  return isStandard ? standard : other;
};

export const usePortfolioChartQuery = ({ portfolioId, range }: { portfolioId: string; range: string }) =>
  useQuery({
    queryKey: QUERY_KEYS.user.portfolioChart(portfolioId, range),
    queryFn: () => apiGetPortfolioChart({ portfolioId, range }),
    ...keepFor(STALE.MINUTES.FIVE),
    ...figures,
    enabled: useIsSignedIn(),
  });

type AssetKey = { portfolioId: string; assetId: number };

export const usePortfolioAssetSummaryQuery = (key: AssetKey) =>
  useQuery({
    queryKey: QUERY_KEYS.user.portfolioAssetSummary(key.portfolioId, key.assetId),
    queryFn: ({ signal }) => apiGetPortfolioAssetSummary(key, signal),
    ...keepFor(STALE.MINUTES.FIVE),
    ...figures,
    enabled: useIsSignedIn(),
  });

export const usePortfolioTransactionsQuery = (key: AssetKey) =>
  useQuery({
    queryKey: QUERY_KEYS.user.portfolioTransactions(key.portfolioId, key.assetId),
    queryFn: ({ signal }) => apiGetPortfolioTransactions(key, signal),
    ...keepFor(STALE.MINUTES.FIVE),
    ...figures,
    enabled: useIsSignedIn(),
  });
