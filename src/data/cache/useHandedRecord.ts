import { skipToken, useQuery } from '@tanstack/react-query';

import { useInitialRecord } from './initialRecord';

/**
 * A record with which a page was opened, kept in the cache while the page shows it: what the user changes meanwhile is
 * seen there too.
 */
export const useHandedRecord = <Record extends { id: string | number }>(kind: string, record: Record): Record =>
  useQuery({
    queryKey: ['user', 'handed', kind, String(record.id)],
    queryFn: skipToken,
    initialData: useInitialRecord(record),
    gcTime: 0,
  }).data ?? record;
