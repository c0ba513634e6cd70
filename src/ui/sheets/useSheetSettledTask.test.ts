/*
 * Drives the hook on fake timers to check that a new `onChange` starts the wait over, and that
 * closing or hiding the sheet drops the task. The tests play the sheet by calling the returned
 * handler with its indexes, where -1 stands for closed.
 */
import { renderHook } from '@testing-library/react-native';

import { useSheetSettledTask } from './useSheetSettledTask';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const start = async (task: () => void) =>
  renderHook(({ visible, latest }: { visible: boolean; latest: () => void }) => useSheetSettledTask(visible, latest), {
    initialProps: { visible: true, latest: task },
  });

test('runs once the sheet has rested, with the latest task', async () => {
  const first = jest.fn();
  const latest = jest.fn();
  const { result, rerender } = await start(first);
  // The call at 200 ms restarts the 500 ms wait, so the task is due at 700: 200 + 499 is still one
  // short.
  result.current(0);
  jest.advanceTimersByTime(200);
  result.current(1);
  await rerender({ visible: true, latest });
  jest.advanceTimersByTime(499);
  expect(latest).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(latest).toHaveBeenCalledTimes(1);
  expect(first).not.toHaveBeenCalled();
});

test('runs nothing when the sheet closes or is hidden first', async () => {
  const task = jest.fn();
  const { result, rerender } = await start(task);
  result.current(0);
  result.current(-1);
  jest.advanceTimersByTime(1000);
  // Opened again, so that hiding has a pending timer to cancel.
  result.current(0);
  await rerender({ visible: false, latest: task });
  jest.advanceTimersByTime(1000);
  expect(task).not.toHaveBeenCalled();
});
