import { type QueryKey, queryOptions } from '@tanstack/react-query';
import { useState } from 'react';

import { checkJwtIsExist } from '@/core/utils/account';
import { figures, keepFor, STALE } from '@/data/cache/freshness';
import { pagedQueryOptions } from '@/data/cache/pagedQuery';
import { dedupeByKey } from '@/data/cache/paging';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { readCachedJson, writeUserJson } from '@/data/cache/snapshots';
import { usePagedQuery } from '@/data/cache/usePagedQuery';
import { currentSession, useIsSignedIn } from '@/data/session/owner';

import {
  apiGetLoyaltyRewardDetail,
  apiGetLoyaltyRewards,
  apiGetLoyaltyRewardTransactions,
  apiGetLoyaltyTasks,
  apiGetLoyaltyTaskTransactions,
  apiGetLoyaltyUser,
} from './api';
import { EMPTY_LOYALTY_USER, type LoyaltyRewardModel, type LoyaltyUserModel, readAccount } from './models';

const SNAPSHOT_KEY = 'cached_loyalty_user';

const halfAnHour = keepFor(STALE.MINUTES.THIRTY);

export const keepAccount = (account: LoyaltyUserModel) => {
  writeUserJson(SNAPSHOT_KEY, account);
  return account;
};

const readSnapshot = () => (checkJwtIsExist() ? readAccount(readCachedJson(SNAPSHOT_KEY)) : undefined);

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
    ...figures,
  });

/** Guests have an empty account; a user's is undefined until it has come. */
export const useLoyaltyUserQuery = () => {
  const enabled = useIsSignedIn();
  return useQuery({
    ...getLoyaltyUserQueryOptions(),
    enabled,
    placeholderData: enabled ? undefined : EMPTY_LOYALTY_USER,
  });
};

export const useLoyaltyUserData = () => useLoyaltyUserQuery().data;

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
  growsOnTop?: boolean;
};

const getPagedOptions = <Row>({ queryKey, getPage, getKey, growsOnTop }: Paging<Row>) =>
  pagedQueryOptions({
    queryKey,
    queryFn: ({ pageParam, signal }) => getPage({ page: pageParam, signal }),
    getKeys: (page) => page.map(getKey),
    select: ({ pages }) => dedupeByKey(pages.flat(), getKey),
    growsOnTop,
    ...halfAnHour,
  });

export const getLoyaltyRewardsInfiniteQueryOptions = (isLoggedIn: boolean) =>
  getPagedOptions({
    queryKey: QUERY_KEYS.loyalty.rewards(isLoggedIn),
    getPage: (options) => apiGetLoyaltyRewards({ ...options, isLoggedIn }),
    getKey: ({ id }) => id,
  });

export const useLoyaltyRewardsQuery = () => usePagedQuery(getLoyaltyRewardsInfiniteQueryOptions(useIsSignedIn()));

export const useLoyaltyTaskTransactionsQuery = () =>
  usePagedQuery({
    ...getPagedOptions({
      queryKey: QUERY_KEYS.loyalty.taskTransactions,
      getPage: apiGetLoyaltyTaskTransactions,
      getKey: ({ id }) => id,
      growsOnTop: true,
    }),
    enabled: useIsSignedIn(),
  });

export const useLoyaltyRewardTransactionsQuery = () =>
  usePagedQuery({
    ...getPagedOptions({
      queryKey: QUERY_KEYS.loyalty.rewardTransactions,
      getPage: apiGetLoyaltyRewardTransactions,
      getKey: ({ key }) => key,
      growsOnTop: true,
    }),
    enabled: useIsSignedIn(),
  });

export const getLoyaltyRewardDetailQueryOptions = (rewardId: number, isLoggedIn: boolean) =>
  queryOptions({
    queryKey: QUERY_KEYS.loyalty.rewardDetail(rewardId, isLoggedIn),
    queryFn: () => apiGetLoyaltyRewardDetail(rewardId, isLoggedIn),
    ...halfAnHour,
  });

/** The reward with which a page was opened, as the server last told the signed-in user of it. */
export const useLoyaltyReward = (passed: LoyaltyRewardModel) => {
  const [openedIn] = useState(currentSession);
  const isLoggedIn = useIsSignedIn();
  // what a guest or somebody else was told does not say who owns it
  const readPassed = () => (currentSession() === openedIn ? passed : undefined);
  const { data, isSuccess, isFetching, refetch } = useQuery({
    ...getLoyaltyRewardDetailQueryOptions(passed.id, isLoggedIn),
    initialData: readPassed,
  });
  // one that is known to be owned stays owned
  const owned = [data, readPassed()].find((reward) => reward?.code);
  return {
    reward: owned ?? data ?? { ...passed, code: '' },
    /** Whether the user owns it. */
    isOwnerKnown: isSuccess || owned !== undefined,
    isFetching,
    refetch,
  };
};
