import { Get } from '@/data/requests/http';
import { RequestPriority } from '@/data/requests/queue';
import { readList } from '@/data/requests/readers';

import { readStickyBanner } from './models';

export const apiGetStickyBanner = async () => {
  const query = { page: 'sticky-app', device: 'app' };
  const { data } = await Get({ url: '/revive', query, isPublic: true, priority: RequestPriority.LOW }).promise;
  return readList(data, readStickyBanner)[0] ?? null;
};
