import { Get, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { RequestPriority } from '@/data/requests/queue';
import { readRecord, readRows } from '@/data/requests/readers';

import {
  LoyaltyUserModel,
  readAccount,
  readReward,
  readRewardTransaction,
  readTask,
  readTaskTransaction,
} from './models';

const getRows = async <Row>(url: string, readRow: (row: unknown) => Row | undefined, options: object) => {
  const { data } = await Get({ url, ...options }).promise;
  if (!Array.isArray(data)) throw new Error(`Invalid reply to ${url}`);
  return readRows(data, readRow);
};

type Page = { page: number; signal?: AbortSignal };

export const apiGetLoyaltyUser = async () =>
  LoyaltyUserModel((await Get({ url: '/loyalty/user', priority: RequestPriority.HIGH }).promise).data);

export const apiGetLoyaltyTasks = (isLoggedIn: boolean) =>
  getRows('/loyalty/tasks', readTask, { isPublic: !isLoggedIn });

export const apiGetLoyaltyRewards = ({ page, isLoggedIn, signal }: Page & { isLoggedIn: boolean }) =>
  getRows('/loyalty/rewards', readReward, { query: { page }, isPublic: !isLoggedIn, signal });

export const apiGetLoyaltyRewardDetail = async (rewardId: number, isLoggedIn: boolean) =>
  readReward((await Get({ url: `/loyalty/reward/${pathSegment(rewardId)}`, isPublic: !isLoggedIn }).promise).data) ??
  null;

export const apiGetLoyaltyTaskTransactions = ({ page, signal }: Page) =>
  getRows('/loyalty/tasks-transactions', readTaskTransaction, { query: { page }, signal });

export const apiGetLoyaltyRewardTransactions = ({ page, signal }: Page) =>
  getRows('/loyalty/rewards-transactions', readRewardTransaction, { query: { page }, signal });

/** The account after the change, when the reply brings one. */
export const apiClaimLoyaltyCheckIn = async () =>
  readAccount((await Post({ url: '/loyalty/add-check-in' }).promise).data);

export const apiClaimLoyaltyTask = async (taskId: number) =>
  readAccount((await Post({ url: '/loyalty/add-task-transaction', body: { task_id: taskId } }).promise).data);

export const apiClaimLoyaltyReward = async (rewardId: number) => {
  const { data } = await Post({ url: '/loyalty/add-reward-transaction', body: { reward_id: rewardId } }).promise;
  return { user: readAccount(data), reward: readReward(readRecord(data).reward) };
};
