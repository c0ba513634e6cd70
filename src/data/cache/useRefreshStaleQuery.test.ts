import { onlineManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { useRefreshStaleQuery } from './useRefreshStaleQuery';

it('tries once for stale data, and again only for a reason', async () => {
  const refresh = jest.fn(() => Promise.reject(new Error('The server is down')));
  const stale = { isFocused: true, isStale: true, isFetching: false, refresh };
  const { rerender } = await renderHook(useRefreshStaleQuery, { initialProps: { ...stale, isFetching: true } });
  expect(refresh).toHaveBeenCalledTimes(0);

  const fetchFails = async () => {
    await rerender({ ...stale, isFetching: true });
    await rerender(stale);
  };
  await fetchFails();
  expect(refresh).toHaveBeenCalledTimes(1);
  await fetchFails();
  await fetchFails();
  expect(refresh).toHaveBeenCalledTimes(1);

  await act(() => {
    onlineManager.setOnline(false);
    onlineManager.setOnline(true);
  });
  expect(refresh).toHaveBeenCalledTimes(2);
  await fetchFails();
  await rerender({ ...stale, isFocused: false });
  expect(refresh).toHaveBeenCalledTimes(2);
  await rerender(stale);
  expect(refresh).toHaveBeenCalledTimes(3);
});
