import { readFlag, readId, readMoment, readNumber, readRecord, readText } from '@/data/requests/readers';

/** The signed-in user's coins and check-ins. Times are in seconds. */
export type LoyaltyUserModel = {
  last_check_in: number;
  points: number;
  longest_streak: number;
  current_streak: number;
};

/** The account in a value; undefined when it is none. */
export const readAccount = (value: unknown): LoyaltyUserModel | undefined => {
  const sent = readRecord(value);
  const points = readNumber(sent.points);
  return points === undefined
    ? undefined
    : {
        last_check_in: readNumber(sent.last_check_in) ?? 0,
        points,
        longest_streak: readNumber(sent.longest_streak) ?? 0,
        current_streak: readNumber(sent.current_streak) ?? 0,
      };
};

/** The account of nobody. */
export const EMPTY_LOYALTY_USER: LoyaltyUserModel = {
  last_check_in: 0,
  points: 0,
  longest_streak: 0,
  current_streak: 0,
};

/** Coins for having checked in on so many days in a row. */
export type LoyaltyTaskModel = {
  id: number;
  title: string;
  description: string;
  points: number;
  days: number;
  is_expired: boolean;
  claimed_by_user: boolean;
};

export const readTask = (value: unknown): LoyaltyTaskModel | undefined => {
  const sent = readRecord(value);
  const id = readId(sent.id);
  return id === undefined
    ? undefined
    : {
        id,
        title: readText(sent.title),
        description: readText(sent.description),
        points: readNumber(sent.points) ?? 0,
        days: readNumber(readRecord(sent.extra).days) ?? 0,
        is_expired: readFlag(sent.is_expired),
        claimed_by_user: readFlag(sent.claimed_by_user),
      };
};

/** What coins buy, in practice a discount code. */
export type LoyaltyRewardModel = {
  id: number;
  title: string;
  description: string;
  points_required: number;
  image_url: string;
  /** Empty until the user owns the reward. */
  code: string;
};

export const readReward = (value: unknown): LoyaltyRewardModel | undefined => {
  const sent = readRecord(value);
  const id = readId(sent.id);
  return id === undefined
    ? undefined
    : {
        id,
        title: readText(sent.title),
        description: readText(sent.description),
        points_required: readNumber(sent.points_required) ?? 0,
        image_url: readText(sent.image_url),
        code: readText(sent.code),
      };
};

/** Coins that were earned. */
export type LoyaltyTaskTransactionModel = { id: number; created_at?: number; title: string; points: number };

export const readTaskTransaction = (value: unknown): LoyaltyTaskTransactionModel | undefined => {
  const sent = readRecord(value);
  const id = readId(sent.id);
  const task = readRecord(sent.task);
  return id === undefined
    ? undefined
    : {
        id,
        created_at: readMoment(sent.created_at),
        title: readText(task.title),
        points: readNumber(task.points) ?? 0,
      };
};

/** A reward that was bought. */
export type LoyaltyRewardTransactionModel = {
  /** The oldest purchases have no id: they are known by their reward and time. */
  key: string;
  reward: LoyaltyRewardModel;
};

export const readRewardTransaction = (value: unknown): LoyaltyRewardTransactionModel | undefined => {
  const sent = readRecord(value);
  const reward = readReward(sent.reward);
  if (!reward) return undefined;
  const id = readId(sent.id) ?? readText(sent.id).trim();
  const key = id ? ['transaction', id] : ['reward-time', reward.id, sent.created_at];
  return { key: JSON.stringify(key), reward };
};

declare module '@/ui/navigation/routes' {
  interface RouteRecords {
    reward: LoyaltyRewardModel;
  }
}
