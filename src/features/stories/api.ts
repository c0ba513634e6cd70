/*
 * Reads the story groups, reports a story as seen and posts comments. Reading and reporting also
 * work signed out, as public requests; a comment is not marked public.
 */
import { checkJwtIsExist } from '@/core/utils/account';
import { Get, Post } from '@/data/requests/http';
import { RequestPriority } from '@/data/requests/queue';

import { readStoryGroups } from './models';

type Id = number | string;

export type StoryComment = { postId: Id; text: string; uploadIds?: string };

/**
 * The caller says whether somebody is signed in, whereas apiSeenStory looks for the token at each
 * call.
 */
export const apiGetStories = async (isLoggedIn: boolean) => {
  const { data } = await Get({
    url: '/story/story-group/verbose',
    isPublic: !isLoggedIn,
    priority: RequestPriority.LOW,
  }).promise;
  return readStoryGroups(data);
};

export const apiSeenStory = ({ storyId }: { storyId: Id }) =>
  Post({ url: '/story', body: { story_id: storyId }, isPublic: !checkJwtIsExist() }).promise;

export const apiCreateStoryComment = ({ postId, text, uploadIds = '' }: StoryComment) => {
  const body = new FormData();
  // Form fields are text, so a numeric id is converted.
  body.append('post_id', String(postId));
  body.append('text', text);
  body.append('upload_ids', uploadIds);
  return Post({ url: '/my/comments', body }).promise;
};
