/*
 * Keeps the comments under topics and entities, mixing samples with what users write. Samples are
 * built afresh from the thread's key on each read, while written comments and hearts are held in
 * the shared `own`. Hearts are filed by comment id, so those on a sample outlast its rebuilding.
 */
import { pick, random } from './data/noise.ts';
import { people } from './data/people.ts';
import { DAY } from './data/prices.ts';
import {
  type Api,
  badRequest,
  type Ctx,
  currentUser,
  notFound,
  pageOf,
  param,
  readBody,
  reply,
  textOf,
} from './http.ts';
import { hubPerson } from './hubPeople.ts';
import { sample } from './samples.ts';
import { whenUserLeaves } from './users.ts';

/**
 * `thread` is a letter and an id: "t7001" for a topic, "e12" for an entity.
 */
type Comment = { id: number; thread: string; userId: number; text: string; created: string };

const WORDS = [
  'ممنون، خیلی روشن توضیح داده بودید.',
  'من فکر می‌کنم هنوز زود است؛ کمی صبر کنیم.',
  'کسی تجربه خرید پله‌ای دارد؟',
  'آمار حجم را از کجا آورده‌اید؟',
  'دقیقاً همین اتفاق ماه پیش هم افتاد. آن موقع هم همه می‌گفتند تمام شد، اما چند روز بعد بازار برگشت و کسانی که آرام مانده بودند سود کردند.',
  'Good summary, thank you!',
  'با نظر شما موافق نیستم، ولی استدلالتان جالب بود.',
];

/** Ids grow with time: those of the samples are below. */
const FIRST_ID = 20_000_000;

/**
 * `all` holds the written comments of every thread in one list, oldest first; `hearts` maps a
 * comment's id to the users who reacted.
 */
const own = sample(() => ({ next: FIRST_ID, all: [] as Comment[], hearts: new Map<number, Set<number>>() }));

// Hearts have to be cleared as well, or the user would still be counted under other people's
// comments.
whenUserLeaves((userId) => {
  own.value.all = own.value.all.filter((comment) => comment.userId !== userId);
  for (const hearts of own.value.hearts.values()) hearts.delete(userId);
});

/**
 * Between 0 and 8 for a whole positive id: "t10" gives 70 % 9 = 7. An id that is no number gives
 * NaN, which `Array.from` takes as a length of zero.
 */
const sampleCount = (thread: string) => (thread === 't7001' ? 25 : (Number(thread.slice(1)) * 7) % 9);

const sampleComments = (thread: string): Comment[] => {
  const seed = Number(thread.slice(1)) || 1;
  // Each seed has a block of a hundred ids, enough for the 25 comments of the longest thread:
  // "t7001" starts at 1,700,100. The highest possible id stays below 11 million and so clear of
  // `FIRST_ID`. Times rise with the index, from 18 days ago in steps of 0.6 days, which puts the
  // samples before newly written comments.
  return Array.from({ length: sampleCount(thread) }, (_, index) => ({
    id: (seed % 100_000) * 100 + index + 1_000_000,
    thread,
    userId: pick(people, seed, index).id,
    text: pick(WORDS, seed, index + 50),
    created: new Date(Date.now() - (30 - index) * 0.6 * DAY).toISOString(),
  }));
};

const threadComments = (thread: string) => [
  ...sampleComments(thread),
  ...own.value.all.filter((comment) => comment.thread === thread),
];

export const commentCount = (kind: 't' | 'e', id: number): number => threadComments(kind + id).length;

/**
 * Stores the set even when it is new, because the reaction routes change the returned set directly
 * and the change would otherwise be lost.
 */
const heartsOf = (id: number) => {
  const hearts = own.value.hearts.get(id) ?? new Set<number>();
  own.value.hearts.set(id, hearts);
  return hearts;
};

/**
 * Guests get neither `actions_summary` nor `yours`, as both depend on who is asking. The ampersand
 * is escaped before the other signs so that their replacements are not escaped again.
 */
const recordOf = (c: Ctx, comment: Comment) => {
  const person = hubPerson(c, comment.userId);
  const caller = c.get('user');
  const hearts = heartsOf(comment.id);
  return {
    id: comment.id,
    name: person.name,
    username: person.username,
    avatar_template: person.picture,
    created_at: comment.created,
    cooked: `<p>${comment.text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('\n', '<br>')}</p>`,
    post_url: `/t/topic/${comment.thread.slice(1)}#${comment.id}`,
    reaction_users_count: Math.floor(random(comment.id) * 12) + hearts.size,
    ...(caller && { actions_summary: [{ acted: hearts.has(caller.id) }], yours: comment.userId === caller.id }),
  };
};

/**
 * The topic wins if both are given; with neither, the request is answered as not found.
 */
const threadOf = (topic: unknown, entity: unknown): string => {
  if (textOf(topic)) return `t${textOf(topic)}`;
  if (textOf(entity)) return `e${textOf(entity)}`;
  throw notFound();
};

const write = (c: Ctx, thread: string, text: string): Response => {
  // Checked before an id is taken, so a refused comment leaves `next` as it was.
  if (!text) throw badRequest('متن دیدگاه خالی است', 'The comment is empty');
  const comment: Comment = {
    id: own.value.next++,
    thread,
    userId: currentUser(c).id,
    text,
    created: new Date().toISOString(),
  };
  own.value.all.push(comment);
  return reply(c, recordOf(c, comment));
};

export const commentRoutes = (api: Api): void => {
  api.forAll('get', '/comments', (c) => {
    const rows = threadComments(threadOf(c.req.query('topic_id'), c.req.query('entity_id')));
    return reply(
      c,
      pageOf(c, rows, 30).map((comment) => recordOf(c, comment)),
      { count: rows.length },
    );
  });
  api.forUsers('post', '/comments', async (c) => {
    const body = await readBody(c);
    return write(c, threadOf(body.topic_id, body.entity_id), textOf(body.content));
  });
  // Takes other field names than the route above and writes to an entity's thread only.
  api.forUsers('post', '/my/comments', async (c) => {
    const body = await readBody(c);
    return write(c, threadOf(undefined, body.post_id), textOf(body.text));
  });
  // Hearts are a Set, so reacting twice counts once, and taking back a reaction that was not there
  // changes nothing.
  api.forUsers('post', '/comments/:id/reaction', (c) => {
    heartsOf(Number(param(c, 'id'))).add(currentUser(c).id);
    return reply(c);
  });
  api.forUsers('delete', '/comments/:id/reaction', (c) => {
    heartsOf(Number(param(c, 'id'))).delete(currentUser(c).id);
    return reply(c);
  });
  api.forUsers('post', '/topics/report-comment', (c) => reply(c));
};
