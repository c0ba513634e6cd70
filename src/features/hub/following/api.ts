import { Get, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { readRecord } from '@/data/requests/readers';

export const apiFollow = (username: string, isFollowed: boolean) =>
  Post({ url: '/profile/follow-user', body: { username, action: isFollowed ? 'follow' : 'unfollow' } }).promise;

export const apiGetIsFollowed = async (username: string) => {
  const { data } = await Get({ url: `/profile/${pathSegment(username)}` }).promise;
  const { is_followed: isFollowed } = readRecord(readRecord(data).user_summary);
  if (typeof isFollowed !== 'boolean') throw new Error('Invalid public profile response');
  return isFollowed;
};
