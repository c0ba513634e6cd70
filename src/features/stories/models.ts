import { readFlag, readKey, readList, readRecord, readText, readWebAddress } from '@/data/requests/readers';
import { findPictureAddress } from '@/ui/images/pictureAddress';

type Id = number | string;

type Story = {
  id: Id;
  /** Empty when there is no picture to wait for. */
  image_url: string;
  /** What the story's button opens. */
  link?: string;
  link_text?: string;
  /** The post that takes the comments on this story; without one there are none. */
  post_id?: Id;
  seen_by_user: boolean;
};

export type StoryGroup = {
  id: Id;
  title: string;
  image_url: string;
  /** Tints the group's circle. */
  color: string;
  has_unseen_story: boolean;
  stories: Story[];
};

const readStory = (value: unknown): Story | undefined => {
  const story = readRecord(value);
  const id = readKey(story.id);
  if (id === undefined) return undefined;
  return {
    id,
    image_url: findPictureAddress(story.image_url) ?? '',
    link: readWebAddress(story.link) || undefined,
    link_text: readText(story.link_text) || undefined,
    post_id: readKey(story.post_id),
    seen_by_user: readFlag(story.seen_by_user),
  };
};

const readStoryGroup = (value: unknown): StoryGroup | undefined => {
  const group = readRecord(value);
  const id = readKey(group.id);
  if (id === undefined) return undefined;
  return {
    id,
    title: readText(group.title),
    image_url: readText(group.image_url),
    color: readText(group.color) || '#808080',
    has_unseen_story: readFlag(group.has_unseen_story),
    stories: readList(group.stories, readStory),
  };
};

export const readStoryGroups = (value: unknown) => readList(value, readStoryGroup);

/** The groups after the user has seen a story. */
export const markStorySeen = (groups: readonly StoryGroup[], storyId: Id): StoryGroup[] =>
  groups.map((group) => {
    const stories = group.stories.map((story) =>
      String(story.id) === String(storyId) ? { ...story, seen_by_user: true } : story,
    );
    return { ...group, stories, has_unseen_story: stories.some((story) => !story.seen_by_user) };
  });
