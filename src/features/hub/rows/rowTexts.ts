import { getAge, readTime } from '@/core/dates/dates';
import type { Language } from '@/core/language/language';

import type { HubTopic } from './models';

const HOUR = 60 * 60 * 1000;

type Times = Pick<HubTopic, 'replies' | 'createdAt' | 'lastPostedAt'>;

/** How long ago the last reply came; empty when it came with the post, or when its age reads like the post's own. */
export const getLastReplyAge = (
  { replies, createdAt, lastPostedAt }: Times,
  language: Language,
  now: number,
  since = readTime(createdAt),
) => {
  if (!replies || !(readTime(lastPostedAt) - since > HOUR)) return '';
  const age = getAge(lastPostedAt, language, now);
  return age === getAge(createdAt, language, now) ? '' : age;
};

/** The coins in the names of tags, each once. */
export const getTagSymbols = (tags: string[], currentTag?: string) => {
  const symbols = tags
    .filter((tag) => tag !== currentTag)
    .map((tag) =>
      tag
        .slice(tag.lastIndexOf('-') + 1)
        .trim()
        .toUpperCase(),
    );
  return [...new Set(symbols)].filter(Boolean);
};
