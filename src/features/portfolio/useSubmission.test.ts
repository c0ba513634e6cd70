import { act, renderHook } from '@testing-library/react-native';

import { useSubmission } from './useSubmission';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a press that has to wait sends once, whatever changes while it is sent', async () => {
  const saving = Promise.withResolvers<void>();
  const send = jest.fn(() => saving.promise);
  type Props = { isAwaited: boolean };
  const { result, rerender } = await renderHook(({ isAwaited }: Props) => useSubmission(send, isAwaited), {
    initialProps: { isAwaited: true },
  });
  await act(() => void result.current.submit());
  expect(send).not.toHaveBeenCalled();

  for (const isAwaited of [false, true, false]) {
    await rerender({ isAwaited });
    await act(() => jest.runAllTimers());
    expect(send).toHaveBeenCalledTimes(1);
    expect(result.current.isSubmitting).toBe(true);
  }
  await act(() => saving.resolve());
  expect(result.current.isSubmitting).toBe(false);
});
