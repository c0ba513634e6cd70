import { Get } from '@/data/requests/http';
import { readRows } from '@/data/requests/readers';

import { readLeaderboardUser } from './models';

export type Period = 'yearly' | 'monthly' | 'weekly';

export const apiGetLeaderboard = async (period: Period, page: number, signal?: AbortSignal) => {
  const url = '/topics/ideas/leaderboard';
  const { data } = await Get({ url, query: { page, period }, isPublic: true, signal }).promise;
  if (!Array.isArray(data)) throw new Error('Invalid leaderboard response');
  return readRows(data, readLeaderboardUser);
};
