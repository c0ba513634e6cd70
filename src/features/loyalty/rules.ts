import { twoDigits } from '@/core/numbers/digitText';

import type { LoyaltyTaskModel, LoyaltyUserModel } from './models';

const DAY = 86_400;

/** Midnight in Iran, whose days are those of the programme wherever the phone is: 20:30 UTC, all year. */
const MIDNIGHT = 20.5 * 3600;

/** When the day of `now` began, in seconds; `now` is in milliseconds. */
const getDayStart = (now: number) => Math.floor((now / 1000 - MIDNIGHT) / DAY) * DAY + MIDNIGHT;

export const hasCheckedInToday = ({ last_check_in: last }: LoyaltyUserModel, now: number) => last > getDayStart(now);

/** Until the next check-in: "06:00:00". */
export const getTimeToTomorrow = (now: number) => {
  const seconds = Math.max(0, Math.ceil(getDayStart(now) + DAY - now / 1000));
  return [seconds / 3600, (seconds / 60) % 60, seconds % 60].map((part) => twoDigits(Math.floor(part))).join(':');
};

/**
 * The account right after a check-in, until the server's own copy has come. `replied` is what the reply brought, in
 * which the streak may not have been counted yet.
 */
export const mergeSuccessfulCheckInUser = (
  cached: LoyaltyUserModel,
  replied: LoyaltyUserModel | undefined,
  now: number,
): LoyaltyUserModel => {
  const isStreakOver = cached.last_check_in > 0 && cached.last_check_in < getDayStart(now) - DAY;
  const counted = isStreakOver ? 1 : cached.current_streak + 1;
  const account = replied ?? cached;
  const current = Math.max(counted, replied?.current_streak ?? 0);
  return {
    points: account.points,
    current_streak: current,
    longest_streak: Math.max(cached.longest_streak, account.longest_streak, current),
    last_check_in: Math.max(account.last_check_in, Math.floor(now / 1000)),
  };
};

/** How much of a task's days the longest streak has reached, from 0 to 1. */
export const getTaskProgress = ({ days }: LoyaltyTaskModel, longestStreak: number) =>
  days > 0 ? Math.min(1, longestStreak / days) : 1;

export const isClaimable = (task: LoyaltyTaskModel, longestStreak: number) =>
  !task.is_expired && !task.claimed_by_user && getTaskProgress(task, longestStreak) === 1;
