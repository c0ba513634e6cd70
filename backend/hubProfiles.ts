/*
 * Shows a person's profile and activity, and lets signed-in users follow or unfollow others. Each
 * handler first turns a login into an id with personOf; the two that read then pick that person's
 * topics from the shared list in the hub. Following changes the set returned by followedBy, so the
 * next profile request already reflects it.
 */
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
import { newestFirst, PAGE, topicRow } from './hub.ts';
import { findPersonId, followedBy, followerCount, followState, hubPerson, pointsOf } from './hubPeople.ts';

const personOf = (c: Ctx, login: string | undefined): number => {
  const id = findPersonId(login ?? '');
  if (!id) throw notFound();
  return id;
};

const publicProfile = (c: Ctx): Response => {
  const id = personOf(c, param(c, 'username'));
  const { name, username, picture } = hubPerson(c, id);
  const own = newestFirst().filter(({ userId }) => userId === id);
  // The register date follows from the id: 501 gives 16 October 2023. The day stays between 1 and
  // 27, so it exists in each month. Likes and posts count all the topics, though only five are
  // sent.
  return reply(c, {
    users: { name, username, avatar: { 188: picture, 288: picture } },
    user_summary: {
      register_date: new Date(Date.UTC(2023, id % 12, 1 + (id % 27))).toISOString(),
      ...followState(c, id),
      total_followers: followerCount(id),
      likes_received: own.reduce((sum, { likes }) => sum + likes, 0),
      gamification_score: String(pointsOf(id, 'ever')),
      post_count: own.length,
      replies: [],
    },
    topics: own.slice(0, 5).map((topic) => topicRow(c, topic)),
  });
};

const activity = (c: Ctx): Response => {
  const id = personOf(c, c.req.query('username'));
  const rows = newestFirst().filter(({ userId }) => userId === id);
  return reply(
    c,
    pageOf(c, rows, PAGE).map((topic) => ({
      ...topicRow(c, topic),
      post_id: topic.id * 10,
      action_type: 'new_topic',
      acting_user_id: id,
    })),
  );
};

const follow = async (c: Ctx): Promise<Response> => {
  const { username, action } = await readBody(c);
  const id = personOf(c, textOf(username));
  const caller = currentUser(c).id;
  // Matches followState, which reports can_follow as false for the caller's own id.
  if (id === caller) throw badRequest('نمی‌توانید خودتان را دنبال کنید', 'You cannot follow yourself');
  // Any action other than "unfollow" follows. Repeating either changes nothing, because the
  // follows are a set.
  if (action === 'unfollow') followedBy(caller).delete(id);
  else followedBy(caller).add(id);
  return reply(c);
};

export const hubProfileRoutes = (api: Api): void => {
  // Must stand before the route with `:username`, or "activity" would be read as a login.
  api.forAll('get', '/profile/activity', activity);
  api.forAll('get', '/profile/:username', publicProfile);
  api.forUsers('post', '/profile/follow-user', follow);
};
