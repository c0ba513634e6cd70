/*
 * Runs the loyalty programme: a daily check-in brings points and lengthens a streak, long streaks
 * can be claimed as tasks, and points buy rewards. One member record per user holds the balance,
 * the streaks and two histories, and is created at the first request that needs it. Handlers
 * change that record in place and answer with a fresh view of it. Guests may read tasks and
 * rewards, which then lack the personal fields.
 */
import {
  type Api,
  badRequest,
  type Ctx,
  currentUser,
  notFound,
  origin,
  pageOf,
  param,
  readBody,
  reply,
  textOf,
} from './http.ts';
import { sample } from './samples.ts';
import { loyaltyTime } from './testSwitches.ts';
import { SAMPLE_USER, whenUserLeaves } from './users.ts';

const CHECK_IN_POINTS = 5;
const CREATED = '2026-10-01T08:00:00.000Z';

/**
 * `item` is the id of a task or reward. In the task history 0 stands for a daily check-in, so no
 * task may have that id.
 */
type Entry = { id: number; created: string; item: number };
/**
 * `streak` is the current run of days and `longest` the best so far, which does not shrink when a
 * run breaks. `lastCheckIn` is in milliseconds, with 0 for none yet. Both histories have the
 * newest entry first.
 */
type Member = {
  points: number;
  longest: number;
  streak: number;
  lastCheckIn: number;
  tasks: Entry[];
  rewards: Entry[];
};

const TASKS = [
  { id: 1, title: 'سه روز پشت سر هم', days: 3, points: 20 },
  { id: 2, title: 'یک هفته همراهی', days: 7, points: 60 },
  { id: 3, title: 'یک ماه کامل', days: 30, points: 300 },
  { id: 4, title: 'صد روز پشت سر هم؛ برای همراهان همیشگی', days: 100, points: 1500 },
  { id: 5, title: 'جشنواره تابستان', days: 5, points: 80, expired: true },
];

const REWARDS = [
  { id: 1, title: 'کد تخفیف کارمزد صرافی آوند', cost: 50 },
  { id: 2, title: 'یک سوت طلای ۱۸ عیار', cost: 400 },
  { id: 3, title: 'دوره آموزشی تحلیل تکنیکال', cost: 120 },
  { id: 4, title: 'کتاب الکترونیکی «از صفر تا کیف پول»', cost: 0 },
  { id: 5, title: 'کیف پول سخت‌افزاری', cost: 9000 },
  { id: 6, title: 'بلیت رویداد پاییز', cost: 80, expired: true },
];

const inPersian = (value: number) => value.toLocaleString('fa');

const newcomer = (): Member => ({ points: 0, longest: 0, streak: 0, lastCheckIn: 0, tasks: [], rewards: [] });

const state = sample(() => {
  const regular: Member = {
    points: 210,
    longest: 9,
    streak: 4,
    lastCheckIn: Date.now() - 86_400_000,
    tasks: [
      { id: 2, created: '2026-12-18T09:00:00.000Z', item: 1 },
      { id: 1, created: '2026-12-17T09:00:00.000Z', item: 0 },
    ],
    rewards: [{ id: 0, created: '2026-12-20T09:00:00.000Z', item: 3 }],
  };
  // Starts above the ids 0 to 2 of the sample entries, so new ones cannot collide with them.
  return { next: 10, members: new Map([[SAMPLE_USER, regular]]) };
});

whenUserLeaves((userId) => state.value.members.delete(userId));

/**
 * Stores a newcomer at once, because handlers change the returned object and the changes would
 * otherwise be lost. Without a signed-in user, currentUser ends the request with a 401.
 */
const memberOf = (c: Ctx): Member => {
  const { id } = currentUser(c);
  const member = state.value.members.get(id) ?? newcomer();
  state.value.members.set(id, member);
  return member;
};

/**
 * For routes open to guests as well: they get undefined instead of the 401.
 */
const maybeMember = (c: Ctx) => (c.get('user') ? memberOf(c) : undefined);

const userRecord = (c: Ctx, member: Member) => ({
  id: String(currentUser(c).id),
  created_at: CREATED,
  updated_at: new Date().toISOString(),
  last_check_in: Math.floor(member.lastCheckIn / 1000),
  points: member.points,
  longest_streak: member.longest,
  current_streak: member.streak,
});

const taskRecord = (task: (typeof TASKS)[number], member?: Member) => {
  return {
    id: task.id,
    title: task.title,
    description: `${inPersian(task.days)} روز پشت سر هم سر بزنید و ${inPersian(task.points)} سکه بگیرید.`,
    points: task.points,
    type: 'streak',
    extra: { days: task.days },
    is_expired: task.expired ?? false,
    ...(member && { claimed_by_user: member.tasks.some(({ item }) => item === task.id) }),
    created_at: CREATED,
    updated_at: CREATED,
    expire_at: task.expired ? '2026-11-01T00:00:00.000Z' : null,
  };
};

/**
 * Shown for check-in entries in the history. It is not part of TASKS, so claimTask cannot find it,
 * and having been built without a member it has no claimed flag.
 */
const CHECK_IN_TASK = {
  ...taskRecord({ id: 999, title: 'حضور روزانه', days: 1, points: CHECK_IN_POINTS }),
  description: '',
};

const rewardRecord = (c: Ctx, reward: (typeof REWARDS)[number], member?: Member) => {
  // Undefined for guests, so the code is left out and currentUser, which would refuse them, is not
  // called. User 7 gets the code QEV-7-3 for reward 3.
  const isOwned = member?.rewards.some(({ item }) => item === reward.id);
  return {
    id: reward.id,
    title: reward.title,
    description: 'کد را در صفحه پرداخت وارد کنید. این پاداش نمونه است.',
    points_required: reward.cost,
    image_url: `${origin(c)}/cr-yrne/img/scenes/480x320/reward-${reward.id}`,
    is_expired: reward.expired ?? false,
    ...(isOwned && { code: `QEV-${currentUser(c).id}-${reward.id}` }),
    created_at: CREATED,
    updated_at: CREATED,
    expire_at: reward.expired ? '2026-11-20T00:00:00.000Z' : null,
  };
};

/** Days begin at midnight in Iran, which is 20:30 UTC all year. */
const dayOf = (time: number) => Math.floor((time / 3_600_000 + 3.5) / 24);

/**
 * Task and reward entries draw from one counter, so their ids do not overlap.
 */
const newEntry = (item: number): Entry => ({
  id: state.value.next++,
  created: new Date(loyaltyTime()).toISOString(),
  item,
});

const checkIn = (c: Ctx): Response => {
  const member = memberOf(c);
  // Counts day borders, not hours: check-ins at 20:29 and 20:31 UTC are one day apart. For a
  // newcomer the last check-in is 0, which gives a huge difference and so a streak of 1.
  const missed = dayOf(loyaltyTime()) - dayOf(member.lastCheckIn);
  if (missed === 0) throw badRequest('امروز سکه خود را گرفته‌اید', 'You have already checked in today');
  // A difference of 1 continues the run, anything else starts over. `longest` has to be updated
  // afterwards, since it compares with the new streak.
  member.streak = missed === 1 ? member.streak + 1 : 1;
  member.longest = Math.max(member.longest, member.streak);
  member.lastCheckIn = loyaltyTime();
  member.points += CHECK_IN_POINTS;
  member.tasks.unshift(newEntry(0));
  return reply(c, { user: userRecord(c, member) });
};

const claimTask = async (c: Ctx): Promise<Response> => {
  const member = memberOf(c);
  const id = textOf((await readBody(c)).task_id);
  const task = TASKS.find((entry) => String(entry.id) === id);
  if (!task) throw notFound();
  // The longest streak decides, not the current one, so a broken run does not cost an earned task.
  // The sample member, with 9 days at best, can claim task 2 (7 days) and goes from 210 to 270
  // points, but is refused task 3 (30 days). Each task pays once.
  if (task.expired || member.longest < task.days || member.tasks.some(({ item }) => item === task.id)) {
    throw badRequest('این مأموریت اکنون پاداشی ندارد', 'There is nothing to claim here now');
  }
  member.points += task.points;
  member.tasks.unshift(newEntry(task.id));
  return reply(c, { user: userRecord(c, member), task: taskRecord(task, member) });
};

const buyReward = async (c: Ctx): Promise<Response> => {
  const member = memberOf(c);
  const id = textOf((await readBody(c)).reward_id);
  const reward = REWARDS.find((entry) => String(entry.id) === id);
  if (!reward) throw notFound();
  // A reward already owned is neither charged nor checked again; the reply just repeats it with
  // its code, even after it has expired.
  if (!member.rewards.some(({ item }) => item === reward.id)) {
    if (reward.expired) throw badRequest('مهلت این پاداش تمام شده است', 'This reward has expired');
    // Keeps the balance from going below zero. With 210 points, reward 1 leaves 160, while reward
    // 2 for 400 is refused.
    if (member.points < reward.cost) throw badRequest('سکه کافی ندارید', 'You do not have enough coins');
    member.points -= reward.cost;
    member.rewards.unshift(newEntry(reward.id));
  }
  return reply(c, { reward: rewardRecord(c, reward, member), user: userRecord(c, member) });
};

export const loyaltyRoutes = (api: Api): void => {
  api.forUsers('get', '/loyalty/user', (c) => reply(c, userRecord(c, memberOf(c))));
  api.forAll('get', '/loyalty/tasks', (c) =>
    reply(
      c,
      TASKS.map((task) => taskRecord(task, maybeMember(c))),
    ),
  );
  api.forUsers('post', '/loyalty/add-check-in', checkIn);
  api.forUsers('post', '/loyalty/add-task-transaction', claimTask);
  api.forAll('get', '/loyalty/rewards', (c) =>
    reply(
      c,
      pageOf(c, REWARDS, 20).map((reward) => rewardRecord(c, reward, maybeMember(c))),
    ),
  );
  api.forAll('get', '/loyalty/reward/:id', (c) => {
    const reward = REWARDS.find(({ id }) => String(id) === param(c, 'id'));
    if (!reward) throw notFound();
    return reply(c, rewardRecord(c, reward, maybeMember(c)));
  });
  api.forUsers('post', '/loyalty/add-reward-transaction', buyReward);
  api.forUsers('get', '/loyalty/tasks-transactions', (c) => {
    const member = memberOf(c);
    const rows = pageOf(c, member.tasks, 20).map(({ id, created, item }) => {
      // Entries with item 0 match no task and fall back to CHECK_IN_TASK.
      const task = TASKS.find((entry) => entry.id === item);
      return {
        id,
        created_at: created,
        user: userRecord(c, member),
        task: task ? taskRecord(task, member) : CHECK_IN_TASK,
      };
    });
    return reply(c, rows);
  });
  api.forUsers('get', '/loyalty/rewards-transactions', (c) => {
    const member = memberOf(c);
    // A reward that members own must stay in REWARDS, even once expired, because the lookup here
    // counts on finding it.
    const rows = pageOf(c, member.rewards, 20).map(({ id, created, item }) => ({
      // the oldest sample has no id
      ...(id > 0 && { id }),
      created_at: created,
      reward: rewardRecord(
        c,
        REWARDS.find((entry) => entry.id === item)!,
        member,
      ),
    }));
    return reply(c, rows);
  });
};
