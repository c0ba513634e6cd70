import { Get } from '@/data/requests/http';
import { RequestPriority } from '@/data/requests/queue';
import { readList } from '@/data/requests/readers';

import type { StickyBanner } from './models';

export const apiGetStickyBanner = async () => {
  const query = { page: 'sticky-app', device: 'app' };
  const { data } = await Get({ url: '/revive', query, isPublic: true, priority: RequestPriority.LOW }).promise;
  return readList<StickyBanner>(data)[0] ?? null;
};
