import { readId, readNumber, readRecord, readText } from '@/data/requests/readers';
import { findPictureAddress } from '@/ui/images/pictureAddress';

/** Somebody who writes analyses, with the points of the chosen period. */
export type LeaderboardUser = {
  id: number;
  username: string;
  name: string;
  avatar?: string;
  score?: number;
  position?: number;
};

export const readLeaderboardUser = (value: unknown): LeaderboardUser | undefined => {
  const sent = readRecord(value);
  const id = readId(sent.id);
  if (id === undefined) return undefined;
  return {
    id,
    username: readText(sent.username),
    name: readText(sent.name) || readText(sent.username),
    avatar: findPictureAddress(sent.avatar),
    score: readNumber(sent.total_score),
    position: readNumber(sent.position),
  };
};
