import { useQuery } from '@tanstack/react-query';

import { STALE } from '@/data/cache/freshness';
import { QUERY_KEYS } from '@/data/cache/queryKeys';

import { apiGetSelectExchanges, apiGetTimeframes } from './api';

const lasting = {
  staleTime: STALE.MINUTES.TEN,
  gcTime: STALE.MINUTES.TEN,
  refetchOnMount: false,
  refetchOnWindowFocus: false,
  refetchOnReconnect: false,
  retry: false,
} as const;

export const useSelectExchangesQuery = ({ enabled = true }: { enabled?: boolean }) =>
  useQuery({ queryKey: QUERY_KEYS.public.selectExchanges, queryFn: apiGetSelectExchanges, enabled, ...lasting });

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
    ...lasting,
  });
