import { type QueryKey, queryOptions, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { checkJwtIsExist } from '@/core/utils/account';
import { keepFor, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeByKey } from '@/data/cache/paging';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { readCachedJson, writeUserJson } from '@/data/cache/snapshots';
import { useIsSignedIn } from '@/data/session/owner';

import {
  apiGetLoyaltyRewardDetail,
  apiGetLoyaltyRewards,
  apiGetLoyaltyRewardTransactions,
  apiGetLoyaltyTasks,
  apiGetLoyaltyTaskTransactions,
  apiGetLoyaltyUser,
} from './api';
import { EMPTY_LOYALTY_USER, type LoyaltyRewardModel, LoyaltyUserModel } from './models';

const SNAPSHOT_KEY = 'cached_loyalty_user';

const halfAnHour = keepFor(STALE.MINUTES.THIRTY);

export const keepAccount = (account: LoyaltyUserModel) => {
  writeUserJson(SNAPSHOT_KEY, account);
  return account;
};

const readSnapshot = () => {
  const stored = checkJwtIsExist() ? readCachedJson(SNAPSHOT_KEY) : undefined;
  return stored ? LoyaltyUserModel(stored) : undefined;
};

export const getLoyaltyUserQueryOptions = () =>
  queryOptions({
    queryKey: QUERY_KEYS.user.loyalty,
    queryFn: async () => keepAccount(await apiGetLoyaltyUser()),
    initialData: readSnapshot,
    // shown at once, and asked for anew
    initialDataUpdatedAt: 0,
    staleTime: STALE.MINUTES.THIRTY,
    gcTime: STALE.MINUTES.THIRTY,
    refetchOnMount: 'always',
  });

export const useLoyaltyUserQuery = () => useQuery({ ...getLoyaltyUserQueryOptions(), enabled: useIsSignedIn() });

export const useLoyaltyUserData = () => useLoyaltyUserQuery().data ?? EMPTY_LOYALTY_USER;

export const getLoyaltyTasksQueryOptions = (isLoggedIn: boolean) =>
  queryOptions({
    queryKey: QUERY_KEYS.loyalty.tasks(isLoggedIn),
    queryFn: () => apiGetLoyaltyTasks(isLoggedIn),
    ...halfAnHour,
  });

export const useLoyaltyTasksQuery = () => useQuery(getLoyaltyTasksQueryOptions(useIsSignedIn()));

type Paging<Row> = {
  queryKey: QueryKey;
  getPage: (options: { page: number; signal: AbortSignal }) => Promise<Row[]>;
  getKey: (row: Row) => string | number;
};

const getPagedOptions = <Row>({ queryKey, getPage, getKey }: Paging<Row>) =>
  pagedQueryOptions({
    queryKey,
    queryFn: ({ pageParam, signal }) => getPage({ page: pageParam, signal }),
    getKeys: (page) => page.map(getKey),
    select: ({ pages }) => dedupeByKey(pages.flat(), getKey),
    ...halfAnHour,
  });

export const getLoyaltyRewardsInfiniteQueryOptions = (isLoggedIn: boolean) =>
  getPagedOptions({
    queryKey: QUERY_KEYS.loyalty.rewards(isLoggedIn),
    getPage: (options) => apiGetLoyaltyRewards({ ...options, isLoggedIn }),
    getKey: ({ id }) => id,
  });

export const useLoyaltyRewardsQuery = () => useInfiniteQuery(getLoyaltyRewardsInfiniteQueryOptions(useIsSignedIn()));

export const useLoyaltyTaskTransactionsQuery = () =>
  useInfiniteQuery({
    ...getPagedOptions({
      queryKey: QUERY_KEYS.loyalty.taskTransactions,
      getPage: apiGetLoyaltyTaskTransactions,
      getKey: ({ id }) => id,
    }),
    enabled: useIsSignedIn(),
  });

export const useLoyaltyRewardTransactionsQuery = () =>
  useInfiniteQuery({
    ...getPagedOptions({
      queryKey: QUERY_KEYS.loyalty.rewardTransactions,
      getPage: apiGetLoyaltyRewardTransactions,
      getKey: ({ key }) => key,
    }),
    enabled: useIsSignedIn(),
  });

export const getLoyaltyRewardDetailQueryOptions = (rewardId: number, isLoggedIn: boolean) =>
  queryOptions({
    queryKey: QUERY_KEYS.loyalty.rewardDetail(rewardId, isLoggedIn),
    queryFn: () => apiGetLoyaltyRewardDetail(rewardId, isLoggedIn),
    ...halfAnHour,
  });

/** The reward as the server last told of it; one that is known to be owned stays owned. */
export const useLoyaltyReward = (passed: LoyaltyRewardModel) => {
  const { data } = useQuery({
    ...getLoyaltyRewardDetailQueryOptions(passed.id, useIsSignedIn()),
    initialData: passed,
  });
  return passed.code && !data?.code ? passed : (data ?? passed);
};
