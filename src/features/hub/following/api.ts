import { Post } from '@/data/requests/http';

export type Follow = { username: string; action: 'follow' | 'unfollow' };

export const apiFollowTrendUser = (follow: Follow) => Post({ url: '/profile/follow-user', body: follow }).promise;
