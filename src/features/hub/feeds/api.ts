import { checkJwtIsExist } from '@/core/utils/account';
import { Get } from '@/data/requests/http';

import { type HubPage, readHubRows } from '../rows/models';

/** What everybody talks about. */
export const apiGetHotTrends = async (page: number, signal?: AbortSignal): Promise<HubPage> => {
  const { data } = await Get({ url: '/topics/hot', query: { page }, isPublic: !checkJwtIsExist(), signal }).promise;
  return { rows: readHubRows(data) };
};

/** What those write whom the user follows, older than the given time. */
export const apiGetMyTrends = async (createdBefore: string, signal?: AbortSignal): Promise<HubPage> => {
  const query = { created_before: createdBefore || undefined };
  const { data } = await Get({ url: '/profile/feed', query, signal }).promise;
  return { rows: readHubRows(data) };
};
