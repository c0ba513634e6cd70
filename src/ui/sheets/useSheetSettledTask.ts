import { useEffect, useRef } from 'react';

/** Gives a sheet's `onChange` handler that runs the task once the sheet has rested open for a while. */
export const useSheetSettledTask = (isVisible: boolean, task: () => void, delay = 500) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latestTask = useRef(task);

  useEffect(() => {
    latestTask.current = task;
  }, [task]);
  useEffect(() => {
    if (!isVisible) clearTimeout(timer.current);
  }, [isVisible]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (index: number) => {
    clearTimeout(timer.current);
    if (isVisible && index >= 0) timer.current = setTimeout(() => latestTask.current(), delay);
  };
};
