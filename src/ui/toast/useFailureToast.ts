import { useEffect, useRef } from 'react';

import { useToast } from './toast';
import type { ToastType } from './ToastIcon';

type Failure = {
  /** When it failed; 0 while there is nothing to tell. */
  failedAt: number;
  message: string;
  type: ToastType;
};

/** Tells of each failure once, however often its screen comes into view. */
export const useFailureToast = ({ failedAt, message, type }: Failure) => {
  const toast = useToast();
  const toldAt = useRef(0);

  useEffect(() => {
    if (!failedAt || failedAt === toldAt.current) return;
    toldAt.current = failedAt;
    toast({ message, type });
  }, [failedAt, message, type, toast]);
};
