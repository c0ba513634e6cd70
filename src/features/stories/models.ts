type Id = number | string;

type Story = {
  id: Id;
  image_url: string;
  /** What the story's button opens. */
  link?: string | null;
  link_text?: string | null;
  /** The post that takes the comments on this story; without one there are none. */
  post_id?: Id | null;
  seen_by_user?: boolean | null;
};

export type StoryGroup = {
  id: Id;
  title: string;
  image_url: string;
  /** Tints the group's circle. */
  color: string;
  has_unseen_story?: boolean | null;
  stories: Story[];
};

/** The groups after the user has seen a story. */
export const markStorySeen = (groups: readonly StoryGroup[], storyId: Id): StoryGroup[] =>
  groups.map((group) => {
    const stories = group.stories.map((story) =>
      String(story.id) === String(storyId) ? { ...story, seen_by_user: true } : story,
    );
    return { ...group, stories, has_unseen_story: stories.some((story) => !story.seen_by_user) };
  });
