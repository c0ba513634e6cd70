import { useRef } from 'react';

import { useReadNotification } from './queries';

/** Marks one notification read, or all; while that runs, further calls are dropped. */
export const useMarkRead = () => {
  const { mutate, isPending, isError, reset } = useReadNotification();
  const isRunning = useRef(false);

  const markRead = (id?: string | number) => {
    if (isRunning.current) return;
    isRunning.current = true;
    mutate(id, {
      onSettled: () => {
        isRunning.current = false;
      },
    });
  };
  const forgetFailure = () => {
    if (isError) reset();
  };
  return { markRead, isReading: isPending, hasFailed: isError, forgetFailure };
};
