import { keepFor, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import type { Numeric } from '@/data/coins/numeric';

import { apiGetTopicDetail } from './api';

export const useTopicDetailQuery = (id: Numeric) =>
  useQuery({
    queryKey: QUERY_KEYS.public.topicDetail(id),
    queryFn: () => apiGetTopicDetail(id),
    enabled: Boolean(id),
    ...keepFor(STALE.MINUTES.FIFTEEN),
  });
