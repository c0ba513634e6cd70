/*
 * Serves groups of stories and remembers which ones each signed-in user has seen. The groups are
 * fixed; what changes is `seen`, a map from user id to story ids, which the users' post fills and
 * groupOf reads for each listing. A reset empties it, and a removed account loses its entry.
 */
import { type Api, type Ctx, currentUser, origin, readBody, reply } from './http.ts';
import { sample } from './samples.ts';
import { whenUserLeaves } from './users.ts';

type Story = { id: number; link?: string; linkText?: string; postId?: number };
/**
 * The group's id only goes into the answer and the picture's name. Views are kept by story id
 * alone, so story ids must be unique across groups.
 */
type Group = { id: number | string; title: string; color: string; stories: Story[] };

const GROUPS: Group[] = [
  {
    id: 1,
    title: 'صبح بازار',
    color: '#0f766e',
    stories: [
      { id: 101, link: '/coins/gainers-losers/', linkText: 'بیشترین رشدها' },
      { id: 102, postId: 5102 },
      { id: 103 },
    ],
  },
  { id: 2, title: 'طلا و سکه', color: '#d9a520', stories: [{ id: 201, postId: 5201 }, { id: 202 }] },
  {
    id: 'academy',
    title: 'آکادمی',
    color: '#4f46e5',
    stories: [{ id: 301, link: '/beginners/', linkText: 'شروع آموزش' }],
  },
  { id: 4, title: 'رویدادها', color: '#be123c', stories: [{ id: 401, postId: 5401 }] },
  { id: 5, title: 'به‌زودی', color: '#64748b', stories: [] },
  {
    id: 6,
    title: 'نکته‌های امنیتی برای نگهداری دارایی',
    color: '#2563eb',
    stories: [{ id: 601 }, { id: 602 }, { id: 603 }, { id: 604 }],
  },
];

const seen = sample(() => new Map<number, Set<number>>());
whenUserLeaves((userId) => seen.value.delete(userId));

const groupOf = (c: Ctx, { id, title, color, stories }: Group) => {
  // A guest is looked up as 0. Only the users' post fills the map, so a guest finds no set and
  // each story counts as unseen.
  const own = seen.value.get(c.get('user')?.id ?? 0);
  const picture = (size: string, name: string) => `${origin(c)}/cr-yrne/img/scenes/${size}/${name}`;
  // Group 2 has stories 201 and 202: after 201 alone it still has an unseen story, after both it
  // has none. A group without stories never has one.
  return {
    id,
    title,
    color,
    image_url: picture('160x160', `story-${id}`),
    has_unseen_story: stories.some((story) => !own?.has(story.id)),
    stories: stories.map((story) => ({
      id: story.id,
      image_url: picture('720x1280', `story-${story.id}`),
      link: story.link && origin(c) + story.link,
      link_text: story.linkText,
      post_id: story.postId,
      seen_by_user: own?.has(story.id) ?? false,
    })),
  };
};

export const storyRoutes = (api: Api): void => {
  api.forAll('get', '/story/story-group/verbose', (c) =>
    reply(
      c,
      GROUPS.map((group) => groupOf(c, group)),
    ),
  );
  // Guests get the same success as users, but nothing is stored for them.
  api.forGuests('post', '/story', (c) => reply(c));
  api.forUsers('post', '/story', async (c) => {
    const user = currentUser(c);
    const own = seen.value.get(user.id) ?? new Set<number>();
    // The id becomes a number because a sent "101" would not match the 101 that groupOf looks for.
    // add returns the set itself, so a first view also puts the new set into the map.
    seen.value.set(user.id, own.add(Number((await readBody(c)).story_id)));
    return reply(c);
  });
};
