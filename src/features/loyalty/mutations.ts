import { useMutation } from '@tanstack/react-query';

import { checkJwtIsExist } from '@/core/utils/account';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { isRetryableRequestError } from '@/data/requests/errors';

import { apiClaimLoyaltyCheckIn, apiClaimLoyaltyReward, apiClaimLoyaltyTask } from './api';
import { EMPTY_LOYALTY_USER, type LoyaltyRewardModel, type LoyaltyTaskModel, type LoyaltyUserModel } from './models';
import {
  getLoyaltyRewardDetailQueryOptions,
  getLoyaltyRewardsInfiniteQueryOptions,
  getLoyaltyTasksQueryOptions,
  getLoyaltyUserQueryOptions,
  keepAccount,
} from './queries';
import { hasCheckedInToday, mergeSuccessfulCheckInUser } from './rules';

const getAccount = () => queryClient.getQueryData(getLoyaltyUserQueryOptions().queryKey) ?? EMPTY_LOYALTY_USER;

const setAccount = (account: LoyaltyUserModel) =>
  queryClient.setQueryData(getLoyaltyUserQueryOptions().queryKey, keepAccount(account));

/** Asks anew for the account and all that goes with it. Never fails: what is shown stays. */
const renewAll = () => queryClient.invalidateQueries({ queryKey: QUERY_KEYS.user.loyalty });

type Claim<Reply> = {
  send: () => Promise<Reply>;
  /** Shows what the reply brings, and asks anew for the rest. */
  show: (reply: Reply) => unknown;
  /** Whether the server holds the claim, by what it has told last. */
  isHeld: () => boolean;
};

/** Is at work until the outcome is shown. After a failure the server may hold the claim all the same: its reply can be lost. */
const claim = async <Reply>({ send, show, isHeld }: Claim<Reply>) => {
  try {
    await show(await send());
  } catch (failure) {
    await renewAll();
    if (!isRetryableRequestError(failure) || !isHeld()) throw failure;
  }
};

export const useClaimLoyaltyCheckInMutation = () =>
  useMutation({
    mutationFn: () =>
      claim({
        send: apiClaimLoyaltyCheckIn,
        show: (replied) => {
          setAccount(mergeSuccessfulCheckInUser(getAccount(), replied, Date.now()));
          return renewAll();
        },
        isHeld: () => hasCheckedInToday(getAccount(), Date.now()),
      }),
  });

export const useClaimLoyaltyTaskMutation = () =>
  useMutation({
    mutationFn: ({ id, points }: LoyaltyTaskModel) => {
      const { queryKey } = getLoyaltyTasksQueryOptions(checkJwtIsExist());
      return claim({
        send: () => apiClaimLoyaltyTask(id),
        show: (replied) => {
          queryClient.setQueryData(queryKey, (tasks) =>
            tasks?.map((task) => (task.id === id ? { ...task, claimed_by_user: true } : task)),
          );
          const account = getAccount();
          setAccount(replied ?? { ...account, points: account.points + points });
          void renewAll();
        },
        isHeld: () => Boolean(queryClient.getQueryData(queryKey)?.find((task) => task.id === id)?.claimed_by_user),
      });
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

export const useClaimLoyaltyRewardMutation = () =>
  useMutation({
    mutationFn: (rewardId: number) =>
      claim({
        send: () => apiClaimLoyaltyReward(rewardId),
        show: ({ reward, user }) => {
          if (reward) putReward(reward);
          if (user) setAccount(user);
          const renewed = renewAll();
          // otherwise only the server knows what was bought
          return reward && user ? undefined : renewed;
        },
        isHeld: () => {
          const { queryKey } = getLoyaltyRewardDetailQueryOptions(rewardId, checkJwtIsExist());
          return Boolean(queryClient.getQueryData(queryKey)?.code);
        },
      }),
  });
