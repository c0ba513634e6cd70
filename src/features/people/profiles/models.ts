import { readKey, readMoment, readNumber, readRecord, readText } from '@/data/requests/readers';
import { type HubTopic, readHubTopic } from '@/features/hub';
import { findPictureAddress } from '@/ui/images/pictureAddress';

/** A user of the hub as everybody may see them. */
export type PublicProfileData = {
  username: string;
  name: string;
  /** The address of the picture. */
  avatar?: string;
  registeredAt?: number;
  canFollow: boolean;
  isFollowed: boolean;
  followers?: number;
  likes?: number;
  score?: number;
  posts?: number;
};

const readAvatar = (value: unknown) => {
  const sizes = readRecord(value);
  return findPictureAddress(sizes['288'] ?? sizes['188'] ?? value);
};

/** Null for a reply without a user. */
export const readPublicProfile = (value: unknown): PublicProfileData | null => {
  const sent = readRecord(value);
  const user = readRecord(sent.users);
  const summary = readRecord(sent.user_summary);
  const username = readText(user.username);
  if (!username) return null;
  return {
    username,
    name: readText(user.name).trim() || username,
    avatar: readAvatar(user.avatar),
    registeredAt: readMoment(summary.register_date),
    canFollow: sent.user_summary !== undefined && summary.can_follow !== false,
    isFollowed: summary.is_followed === true,
    followers: readNumber(summary.total_followers),
    likes: readNumber(summary.likes_received),
    score: readNumber(summary.gamification_score),
    posts: readNumber(summary.post_count),
  };
};

/** Something that the user has done in the hub. */
export type PublicProfileActivity = HubTopic & { key: string };

/** An action is known by its post and by who did what when; older rows have an id or an address only. */
const getActivityKey = (sent: Record<string, unknown>) => {
  const action = [sent.action_type ?? null, sent.acting_user_id ?? null, sent.created_at ?? null];
  if (sent.post_id !== undefined && sent.post_id !== null) return JSON.stringify(['action', sent.post_id, ...action]);
  const id = readKey(sent.id);
  if (id !== undefined) return `legacy:${id}`;
  const url = readText(sent.url) || readText(sent.post_url);
  return url && JSON.stringify(['url', url, ...action]);
};

export const readActivity = (value: unknown): PublicProfileActivity | undefined => {
  const key = getActivityKey(readRecord(value));
  return key ? { ...readHubTopic(value), key } : undefined;
};
