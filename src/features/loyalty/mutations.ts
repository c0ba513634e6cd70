import { useMutation } from '@tanstack/react-query';

import { checkJwtIsExist } from '@/core/utils/account';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';

import { apiClaimLoyaltyCheckIn, apiClaimLoyaltyReward, apiClaimLoyaltyTask } from './api';
import { EMPTY_LOYALTY_USER, type LoyaltyRewardModel, type LoyaltyTaskModel, type LoyaltyUserModel } from './models';
import {
  getLoyaltyRewardDetailQueryOptions,
  getLoyaltyRewardsInfiniteQueryOptions,
  getLoyaltyTasksQueryOptions,
  getLoyaltyUserQueryOptions,
  keepAccount,
} from './queries';
import { mergeSuccessfulCheckInUser } from './rules';

const getAccount = () => queryClient.getQueryData(getLoyaltyUserQueryOptions().queryKey) ?? EMPTY_LOYALTY_USER;

const setAccount = (account: LoyaltyUserModel) =>
  queryClient.setQueryData(getLoyaltyUserQueryOptions().queryKey, keepAccount(account));

/** Never fails: what is shown stays. */
const renewAccount = () => queryClient.invalidateQueries({ queryKey: QUERY_KEYS.user.loyalty, exact: true });

const markStale = (queryKey: string[]) => void queryClient.invalidateQueries({ queryKey });

/** Is at work until the account has been renewed. */
export const useClaimLoyaltyCheckInMutation = () =>
  useMutation({
    mutationFn: apiClaimLoyaltyCheckIn,
    onSuccess: async (replied) => {
      markStale(QUERY_KEYS.loyalty.taskTransactions);
      setAccount(mergeSuccessfulCheckInUser(getAccount(), replied, Date.now()));
      await renewAccount();
    },
  });

export const useClaimLoyaltyTaskMutation = () =>
  useMutation({
    mutationFn: (task: LoyaltyTaskModel) => apiClaimLoyaltyTask(task.id),
    onSuccess: (replied, { id, points }) => {
      queryClient.setQueryData(getLoyaltyTasksQueryOptions(checkJwtIsExist()).queryKey, (tasks) =>
        tasks?.map((task) => (task.id === id ? { ...task, claimed_by_user: true } : task)),
      );
      const account = getAccount();
      setAccount(replied ?? { ...account, points: account.points + points });
      markStale(QUERY_KEYS.loyalty.taskTransactions);
    },
  });

const putReward = (reward: LoyaltyRewardModel) => {
  const isLoggedIn = checkJwtIsExist();
  queryClient.setQueryData(getLoyaltyRewardDetailQueryOptions(reward.id, isLoggedIn).queryKey, reward);
  queryClient.setQueryData(
    getLoyaltyRewardsInfiniteQueryOptions(isLoggedIn).queryKey,
    (list) =>
      list && { ...list, pages: list.pages.map((page) => page.map((row) => (row.id === reward.id ? reward : row))) },
  );
};

/** Without the reward in the reply, or without a reply, only the server knows what was bought. */
const renewReward = async (rewardId: number) => {
  const options = getLoyaltyRewardDetailQueryOptions(rewardId, checkJwtIsExist());
  const [reward] = await Promise.allSettled([queryClient.fetchQuery({ ...options, staleTime: 0 }), renewAccount()]);
  if (reward.status === 'fulfilled' && reward.value) putReward(reward.value);
};

/** Is at work until the reward and the balance are known. */
export const useClaimLoyaltyRewardMutation = () =>
  useMutation({
    mutationFn: apiClaimLoyaltyReward,
    onSuccess: async ({ reward, user }, rewardId) => {
      if (reward) putReward(reward);
      if (user) setAccount(user);
      markStale(QUERY_KEYS.loyalty.rewardTransactions);
      if (!reward || !user) await renewReward(rewardId);
    },
    onError: (_failure, rewardId) => renewReward(rewardId),
  });
