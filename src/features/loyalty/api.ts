/*
 * Requests the loyalty data and passes each reply through a reader from the models before anyone
 * sees it. Single records and lists go through two helpers that throw when a reply lacks the
 * expected shape, so the caller gets a failure instead of half a result. Claims are posted through
 * a third helper, which hands back the reply's fields for the caller to read.
 */
import { Get, Post, type RequestOptions } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { RequestPriority } from '@/data/requests/queue';
import { readRecord, readRows } from '@/data/requests/readers';

import { readAccount, readReward, readRewardTransaction, readTask, readTaskTransaction } from './models';

/** A reply without the record that was asked for has failed: what was shown before stays. */
const getRecord = async <Record>(readOne: (value: unknown) => Record | undefined, options: RequestOptions) => {
  const record = readOne((await Get(options).promise).data);
  if (!record) throw new Error(`Invalid reply to ${options.url}`);
  return record;
};

/**
 * Anything but an array throws, so a broken reply cannot pass for an empty list. An empty array is
 * a valid reply.
 */
const getRows = async <Row>(url: string, readRow: (row: unknown) => Row | undefined, options: object) => {
  const { data } = await Get({ url, ...options }).promise;
  if (!Array.isArray(data)) throw new Error(`Invalid reply to ${url}`);
  return readRows(data, readRow);
};

/**
 * The signal is handed on to the request, so that whoever asked for a page can also call it off.
 */
type Page = { page: number; signal?: AbortSignal };

export const apiGetLoyaltyUser = () => getRecord(readAccount, { url: '/loyalty/user', priority: RequestPriority.HIGH });

export const apiGetLoyaltyTasks = (isLoggedIn: boolean) =>
  getRows('/loyalty/tasks', readTask, { isPublic: !isLoggedIn });

export const apiGetLoyaltyRewards = ({ page, isLoggedIn, signal }: Page & { isLoggedIn: boolean }) =>
  getRows('/loyalty/rewards', readReward, { query: { page }, isPublic: !isLoggedIn, signal });

export const apiGetLoyaltyRewardDetail = (rewardId: number, isLoggedIn: boolean) =>
  getRecord(readReward, { url: `/loyalty/reward/${pathSegment(rewardId)}`, isPublic: !isLoggedIn });

export const apiGetLoyaltyTaskTransactions = ({ page, signal }: Page) =>
  getRows('/loyalty/tasks-transactions', readTaskTransaction, { query: { page }, signal });

export const apiGetLoyaltyRewardTransactions = ({ page, signal }: Page) =>
  getRows('/loyalty/rewards-transactions', readRewardTransaction, { query: { page }, signal });

/**
 * Unlike getRecord, this does not throw when a field is missing; the callers hand what they find
 * to a reader.
 */
const claim = async (url: string, body?: object) => readRecord((await Post({ url, body }).promise).data);

/** The account after the change, when the reply brings one. */
export const apiClaimLoyaltyCheckIn = async () => readAccount((await claim('/loyalty/add-check-in')).user);

export const apiClaimLoyaltyTask = async (taskId: number) =>
  readAccount((await claim('/loyalty/add-task-transaction', { task_id: taskId })).user);

/**
 * The account and the bought reward are read separately, so one can be used even if the other
 * cannot be read.
 */
export const apiClaimLoyaltyReward = async (rewardId: number) => {
  const { user, reward } = await claim('/loyalty/add-reward-transaction', { reward_id: rewardId });
  return { user: readAccount(user), reward: readReward(reward) };
};
