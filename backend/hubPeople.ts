/*
 * Knows the people of the hub: how they are shown, whom they follow and how many points they have.
 * A person is looked up both among the users of this server and in the fixed list of invented
 * people, with the user's data taking precedence. The follow sets are the only state kept here,
 * and the functions for rows and profiles read them anew on each call.
 */
import { people } from './data/people.ts';
import { type Ctx, origin } from './http.ts';
import { sample } from './samples.ts';
import { findUser, SAMPLE_USER, users, whenUserLeaves } from './users.ts';

/** Whom each user follows, by id. */
const follows = sample(() => new Map<number, Set<number>>([[SAMPLE_USER, new Set([501, 510, 513])]]));
// A leaver disappears in both directions; otherwise followerCount would still count them for
// others.
whenUserLeaves((userId) => {
  follows.value.delete(userId);
  for (const followed of follows.value.values()) followed.delete(userId);
});

/**
 * Stores a new set on the first call and returns the stored one itself, so a caller changes the
 * follows directly by adding or deleting.
 */
export const followedBy = (userId: number): Set<number> => {
  const followed = follows.value.get(userId) ?? new Set<number>();
  follows.value.set(userId, followed);
  return followed;
};

/**
 * A base from 0 to 899 derived from the id, plus the real followers. Person 501 has the base 537
 * and, with the sample follow, at least 538 while that follow lasts.
 */
export const followerCount = (userId: number): number =>
  ((userId * 37) % 900) + [...follows.value.values()].filter((followed) => followed.has(userId)).length;

const spans = { weekly: 1, monthly: 4, yearly: 46, ever: 120 };
type Span = keyof typeof spans;

/** The points that a person has collected in a time. */
export const pointsOf = (id: number, span: Span): number => {
  // The first person has 4200 points a week and 16800 a month. From index 22 on the floor of 40
  // applies; an id that is not in `people` has 0.
  const place = people.findIndex((person) => person.id === id);
  return place < 0 ? 0 : Math.max(4200 - place * 190, 40) * spans[span];
};

export const readSpan = (text: string | undefined): Span => (text && text in spans ? (text as Span) : 'weekly');

export const findPersonId = (login: string): number | undefined =>
  (users.value.find((user) => user.login === login) ?? people.find((person) => person.login === login))?.id;

/** A writer of the hub and the chat, whether invented or a user of this server. */
export const hubPerson = (c: Ctx, id: number) => {
  const user = findUser(id);
  const person = people.find((entry) => entry.id === id);
  const username = user?.login ?? person?.login ?? 'former_user';
  return {
    id,
    username,
    name: user?.displayName ?? person?.name ?? 'کاربر پیشین',
    picture: `${origin(c)}/cr-yrne/img/${user?.avatar ?? `users/${username}`}`,
  };
};

/**
 * Undefined for a guest, so spreading it adds no fields. Nobody can follow themselves.
 */
export const followState = (c: Ctx, id: number) => {
  const caller = c.get('user');
  return caller && { can_follow: caller.id !== id, is_followed: followedBy(caller.id).has(id) };
};

export const hubUser = (c: Ctx, id: number) => {
  const { picture, ...person } = hubPerson(c, id);
  return { ...person, avatar: { 48: picture, 144: picture, 288: picture }, ...followState(c, id) };
};
