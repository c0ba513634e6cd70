import { useEffect } from 'react';

import { useTranlator } from '@/core/language/language';
import { readRecord } from '@/data/requests/readers';
import { useToast } from '@/ui/toast/toast';

/**
 * Says that what a page shows could not be fetched: once, until it has been fetched or fails in another way. With the
 * time of the failure it tells of each.
 */
export const useRequestFailureToast = (failure: unknown, failedAt?: number) => {
  const toast = useToast();
  const { value } = useTranlator();
  const { status } = readRecord(failure);
  useEffect(() => {
    if (status === 0) toast({ type: 'warning', message: value.network_error });
    if (status === 500) toast({ type: 'fail', message: value.server_error });
  }, [status, failedAt, toast, value]);
};
