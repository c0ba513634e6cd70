import { keepFor, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';

import { apiGetSelectExchanges, apiGetTimeframes } from './api';

export const useSelectExchangesQuery = ({ enabled = true }: { enabled?: boolean }) =>
  useQuery({
    queryKey: QUERY_KEYS.public.selectExchanges,
    queryFn: apiGetSelectExchanges,
    enabled,
    ...keepFor(STALE.MINUTES.TEN),
  });

export const useSelectTimeframesQuery = ({
  exchangeName = '',
  enabled = true,
}: {
  exchangeName?: string;
  enabled?: boolean;
}) =>
  useQuery({
    queryKey: QUERY_KEYS.public.selectTimeframes(exchangeName),
    queryFn: () => apiGetTimeframes(exchangeName),
    enabled: enabled && exchangeName !== '',
    ...keepFor(STALE.MINUTES.TEN),
  });
