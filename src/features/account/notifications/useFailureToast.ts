import { useEffect, useRef } from 'react';

import { useTranlator } from '@/core/language/language';
import { useToast } from '@/ui/toast/toast';

type Query = { isError: boolean; isFetching: boolean; errorUpdatedAt: number };

/** Tells of each failure of a query once, while the user looks at what it is for. */
export const useFailureToast = (isShown: boolean, { isError, isFetching, errorUpdatedAt }: Query) => {
  const toast = useToast();
  const { value } = useTranlator();
  const message = value.notifications_copy.loadError;
  const told = useRef(0);

  useEffect(() => {
    if (!isShown || !isError || isFetching || told.current === errorUpdatedAt) return;
    told.current = errorUpdatedAt;
    toast({ type: 'fail', message });
  }, [isShown, isError, isFetching, errorUpdatedAt, toast, message]);
};
