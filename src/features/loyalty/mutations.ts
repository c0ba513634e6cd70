import { hashKey, type QueryKey, useMutation } from '@tanstack/react-query';

import { checkJwtIsExist } from '@/core/utils/account';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { getTimeToLook, lookBriefly } from '@/data/changes/sendAndCheck';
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

/**
 * Asks anew for all that goes with the account, and is over when the record under `awaited` has come: lists may take
 * their time. Never fails: what is shown stays.
 */
const renewAll = (awaited: QueryKey) => {
  const renewed = queryClient.invalidateQueries({ queryKey: awaited, exact: true, refetchType: 'all' });
  const awaitedHash = hashKey(awaited);
  void queryClient.invalidateQueries({
    queryKey: QUERY_KEYS.user.loyalty,
    predicate: ({ queryHash }) => queryHash !== awaitedHash,
  });
  return renewed;
};

type Claim<Reply> = {
  send: () => Promise<Reply>;
  /** Shows what the reply brings; false when that does not tell the outcome. */
  show: (reply: Reply) => boolean;
  /** What tells the outcome when the reply does not. */
  record: QueryKey;
  /** Whether the server holds the claim, by that record. */
  isHeld: () => boolean;
};

/** Is at work until the outcome is shown. After a failure the server may hold the claim all the same: its reply can be lost. */
const claim = async <Reply>({ send, show, record, isHeld }: Claim<Reply>) => {
  const sentAt = Date.now();
  const [sent] = await Promise.allSettled([send()]);
  const isKnown = sent.status === 'fulfilled' ? show(sent.value) : !isRetryableRequestError(sent.reason);
  const renewed = renewAll(record);
  if (!isKnown) await lookBriefly(() => renewed, getTimeToLook(sentAt));
  if (sent.status === 'rejected' && (isKnown || !isHeld())) throw sent.reason;
};

export const useClaimLoyaltyCheckInMutation = () =>
  useMutation({
    mutationFn: () =>
      claim({
        send: apiClaimLoyaltyCheckIn,
        show: (replied) => {
          setAccount(mergeSuccessfulCheckInUser(getAccount(), replied, Date.now()));
          // how many coins it brought only the server knows
          return false;
        },
        record: getLoyaltyUserQueryOptions().queryKey,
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
          return true;
        },
        record: queryKey,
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
    mutationFn: (rewardId: number) => {
      const { queryKey } = getLoyaltyRewardDetailQueryOptions(rewardId, checkJwtIsExist());
      return claim({
        send: () => apiClaimLoyaltyReward(rewardId),
        show: ({ reward, user }) => {
          if (reward) putReward(reward);
          if (user) setAccount(user);
          return reward !== undefined;
        },
        record: queryKey,
        isHeld: () => Boolean(queryClient.getQueryData(queryKey)?.code),
      });
    },
  });
