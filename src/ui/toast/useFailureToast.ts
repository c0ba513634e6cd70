import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

import { endReading, isBeingRead, tellAfterReading } from './reading';
import { useToast } from './toast';
import type { ToastType } from './ToastIcon';

type Failure = {
  /** When it failed; 0 while there is nothing to tell. */
  failedAt: number;
  message: string;
  type: ToastType;
};

/**
 * Tells of each failure once, however often its screen comes into view. It wipes off no answer to what somebody has done,
 * and says nothing when it is over by then, nor of what has failed below another page.
 */
export const useFailureToast = ({ failedAt, message, type }: Failure) => {
  const toast = useToast();
  const page = use(NavigationContext);
  const toldAt = useRef(0);

  useEffect(() => {
    if (!failedAt || failedAt === toldAt.current) return undefined;
    if (isBeingRead(message) || page?.isFocused() === false) {
      toldAt.current = failedAt;
      return undefined;
    }
    return tellAfterReading(() => {
      toldAt.current = failedAt;
      toast({ message, type });
      // when much fails at once the last message speaks for all
      endReading();
    });
  }, [failedAt, message, type, toast, page]);
};
