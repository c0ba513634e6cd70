import type { StoryGroup } from '../models';

/** Which group is open, and at which of its stories each group stands. */
export type Place = { group: number; stories: readonly number[] };

const getFirstUnseen = ({ stories }: StoryGroup) =>
  Math.max(
    0,
    stories.findIndex((story) => !story.seen_by_user),
  );

export const openAt = (groups: readonly StoryGroup[], group: number): Place => ({
  group,
  stories: groups.map(getFirstUnseen),
});

/** The next or previous story, over the ends of its group; undefined where there is none. */
export const step = (groups: readonly StoryGroup[], { group, stories }: Place, by: 1 | -1): Place | undefined => {
  const next = (stories[group] ?? 0) + by;
  if (groups[group]?.stories[next]) return { group, stories: stories.with(group, next) };
  return groups[group + by] && { group: group + by, stories };
};
