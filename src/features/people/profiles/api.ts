import { checkJwtIsExist } from '@/core/utils/account';
import { Get } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { readRows } from '@/data/requests/readers';

import { readActivity, readPublicProfile } from './models';

export const apiGetPublicProfile = async (username: string) => {
  const url = `/profile/${pathSegment(username)}`;
  const profile = readPublicProfile((await Get({ url, isPublic: !checkJwtIsExist() }).promise).data);
  if (!profile) throw new Error('Invalid public profile response');
  return profile;
};

export const apiGetPublicProfileActivities = async (username: string, page: number, signal?: AbortSignal) => {
  const query = { username, page };
  const { data } = await Get({ url: '/profile/activity', query, isPublic: !checkJwtIsExist(), signal }).promise;
  if (!Array.isArray(data)) throw new Error('Invalid public profile activities response');
  return readRows(data, readActivity);
};
