import { readAccount, readRewardTransaction, readTask } from './models';
import {
  getTaskProgress,
  getTimeToTomorrow,
  hasCheckedInToday,
  isClaimable,
  mergeSuccessfulCheckInUser,
} from './rules';

/** On Iran's clock, whatever that of the phone. */
const at = (day: number, hour = 12, minute = 0, second = 0) => Date.UTC(2027, 0, day, hour - 3, minute - 30, second);
const seconds = (time: number) => time / 1000;

const accountOf = (fields: object) => readAccount({ points: '10', longest_streak: 3, current_streak: 3, ...fields })!;

it.each([
  ['at midnight', at(2, 0), false],
  ['a second later', at(2, 0, 0, 1), true],
  ['late the evening before', at(1, 23, 59, 59), false],
])('counts a check-in %s for the day: %s', (_when, last, isToday) => {
  expect(hasCheckedInToday(accountOf({ last_check_in: seconds(last) }), at(2))).toBe(isToday);
});

it.each([
  [at(1, 18), '06:00:00'],
  [at(1, 23, 59, 59), '00:00:01'],
  [at(1, 0), '24:00:00'],
])('counts down to midnight', (now, text) => {
  expect(getTimeToTomorrow(now)).toBe(text);
});

it.each([
  ['the day after', { last_check_in: seconds(at(1)) }, undefined, { current_streak: 4, longest_streak: 4, points: 10 }],
  ['with a reply that has not counted it', {}, { points: 15, current_streak: 1 }, { current_streak: 4, points: 15 }],
  [
    'after a missed day',
    { last_check_in: seconds(at(1)) - 86_400 },
    undefined,
    { current_streak: 1, longest_streak: 3 },
  ],
])('checks in %s', (_case, cached, replied, merged) => {
  const account = mergeSuccessfulCheckInUser(accountOf(cached), readAccount(replied), at(2));
  expect(account).toMatchObject({ ...merged, last_check_in: seconds(at(2)) });
});

it.each([
  [{ extra: { days: 7 } }, 5, 5 / 7, false],
  [{ extra: { days: '7' } }, 9, 1, true],
  [{ extra: null }, 0, 1, true],
  [{ extra: { days: 7 }, claimed_by_user: true }, 9, 1, false],
  [{ extra: { days: 7 }, is_expired: true }, 9, 1, false],
])('opens a task by the longest streak: %j with %d days', (fields, streak, progress, isOpen) => {
  const task = readTask({ id: 1, ...fields })!;
  expect(getTaskProgress(task, streak)).toBeCloseTo(progress);
  expect(isClaimable(task, streak)).toBe(isOpen);
});

it.each([
  [{ id: 12, reward: { id: 3 } }, '["transaction",12]'],
  [{ id: 'a7', reward: { id: 3 } }, '["transaction","a7"]'],
  [{ id: 0, reward: { id: 3 }, created_at: 42 }, '["reward-time",3,42]'],
  [{ id: 12 }, undefined],
  [null, undefined],
])('knows a purchase by its id, else by its reward and time: %j', (row, key) => {
  expect(readRewardTransaction(row)?.key).toBe(key);
});

it.each([null, 'text', { status: 'success', data: null }, { points: 'many', current_streak: 3 }])(
  'finds no account in %j',
  (reply) => {
    expect(readAccount(reply)).toBeUndefined();
  },
);
