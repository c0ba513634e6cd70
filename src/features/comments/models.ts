import { readFlag, readKey, readMoment, readNumber, readRecord, readText } from '@/data/requests/readers';
import type { HubAuthor } from '@/features/hub';
import { findPictureAddress } from '@/ui/images/pictureAddress';

/** A comment of a thread on the hub. */
export type HubComment = {
  id: string | number;
  author: HubAuthor;
  createdAt?: number;
  html: string;
  /** Its place on the hub's page of the thread, from the hub's root. */
  path: string;
  isLiked: boolean;
  likes: number;
  /** The signed-in user wrote it. */
  isOwn: boolean;
};

export const readComment = (value: unknown): HubComment | undefined => {
  const sent = readRecord(value);
  const id = readKey(sent.id);
  if (id === undefined) return undefined;
  const [action]: unknown[] = Array.isArray(sent.actions_summary) ? sent.actions_summary : [];
  return {
    id,
    author: {
      username: readText(sent.username),
      name: readText(sent.name),
      avatar: findPictureAddress(sent.avatar_template),
    },
    createdAt: readMoment(sent.created_at),
    html: readText(sent.cooked),
    path: readText(sent.post_url),
    isLiked: readFlag(readRecord(action).acted),
    likes: readNumber(sent.reaction_users_count) ?? 0,
    isOwn: readFlag(sent.yours),
  };
};
