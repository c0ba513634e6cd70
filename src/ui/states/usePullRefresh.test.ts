import { act, renderHook } from '@testing-library/react-native';

import { usePullRefresh } from './usePullRefresh';

test.each(['resolves', 'rejects'])('pulls during a refresh join it; it ends when the refresh %s', async (end) => {
  const { promise, resolve, reject } = Promise.withResolvers<string>();
  const refresh = jest.fn(() => promise);
  const { result } = await renderHook(() => usePullRefresh(refresh));

  let answers: Promise<PromiseSettledResult<string>[]> | undefined;
  await act(() => {
    answers = Promise.allSettled([result.current.onRefresh(), result.current.onRefresh()]);
  });
  expect(result.current.refreshing).toBe(true);
  expect(refresh).toHaveBeenCalledTimes(1);

  await act(() => (end === 'resolves' ? resolve('done') : reject(new Error('offline'))));
  expect(result.current.refreshing).toBe(false);
  expect((await answers)?.map(({ status }) => status)).toEqual(
    Array(2).fill(end === 'resolves' ? 'fulfilled' : 'rejected'),
  );
});
