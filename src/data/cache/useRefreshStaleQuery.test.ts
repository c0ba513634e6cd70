import { onlineManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { useRefreshStaleQuery } from './useRefreshStaleQuery';

const refetch = jest.fn(() => Promise.reject(new Error('The server is down')));
afterEach(() => refetch.mockClear());

type Shown = { isFocused?: boolean; isStale?: boolean; isFetching?: boolean };

const useShown = ({ isFocused = true, ...query }: Shown) =>
  useRefreshStaleQuery(isFocused, { isStale: true, isFetching: false, refetch, ...query });

const open = async (initialProps: Shown) => (await renderHook(useShown, { initialProps })).rerender;

const comeBackOnline = () =>
  act(() => {
    onlineManager.setOnline(false);
    onlineManager.setOnline(true);
  });

it('tries once for stale data, and again only for a reason', async () => {
  const rerender = await open({});
  expect(refetch).toHaveBeenCalledTimes(1);

  const fetchFails = async () => {
    await rerender({ isFetching: true });
    await rerender({});
  };
  await fetchFails();
  await fetchFails();
  expect(refetch).toHaveBeenCalledTimes(1);

  await comeBackOnline();
  expect(refetch).toHaveBeenCalledTimes(2);
  await fetchFails();
  await rerender({ isFocused: false });
  expect(refetch).toHaveBeenCalledTimes(2);
  await rerender({});
  expect(refetch).toHaveBeenCalledTimes(3);
});

it('counts a first load under way as a try', async () => {
  const rerender = await open({ isFetching: true });
  await rerender({});
  expect(refetch).not.toHaveBeenCalled();
});

it('does not take fresh data for old after a failed refresh', async () => {
  const rerender = await open({ isStale: false });
  await rerender({ isStale: false, isFetching: true });
  await rerender({});
  expect(refetch).not.toHaveBeenCalled();
});
