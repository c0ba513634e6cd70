/*
 * Checks through the rendered hook that the snapshot follows the list on screen, also when that
 * list comes back from the cache. It moves from all coins to one tag and back, then empties the
 * query cache and opens the list anew with a request that never ends.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/cache/queryClient';
import { Get } from '@/data/requests/http';

import { setFieldValue } from './listState';
import { useMarketList } from './queries';
import { buildMarketListRequest, type MarketListRequest } from './request';
import { createList } from './testing';

// No request leaves the test; each phase decides below what `Get` returns.
jest.mock('@/data/requests/http', () => ({ Get: jest.fn() }));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const { config, initial } = createList();
const all = buildMarketListRequest(config, initial);
const memes = buildMarketListRequest(config, setFieldValue(config, initial, 'tag', 'memes'));

test('the next visit begins with the list that was shown last, fetched or not', async () => {
  // The answer depends on the tag in the query, so the slug of the first row tells which request
  // is shown.
  jest.mocked(Get).mockImplementation(({ query }) => {
    const slug = query?.tag ? 'dogecoin' : 'bitcoin';
    return { promise: Promise.resolve({ data: [{ id: 1, slug }] }) } as never;
  });
  const { result, rerender, unmount } = await renderHook(
    (request: MarketListRequest) => useMarketList('crypto', request),
    {
      wrapper,
      initialProps: all,
    },
  );
  const showsFirst = (slug: string) => waitFor(() => expect(result.current.data?.pages[0]?.items[0]?.slug).toBe(slug));
  await showsFirst('bitcoin');
  await rerender(memes);
  await showsFirst('dogecoin');
  // This list was fetched before the tagged one. If the snapshot were written after fetches alone,
  // "dogecoin" would be stored last.
  await rerender(all);
  await showsFirst('bitcoin');
  await unmount();

  queryClient.clear();
  // With the cache empty and a promise that never settles, the snapshot is the one place rows can
  // come from.
  jest.mocked(Get).mockReturnValue({ promise: new Promise(() => {}) } as never);
  const next = await renderHook(() => useMarketList('crypto', all), { wrapper });
  // No waiting here: the rows have to be there with the first render.
  expect(next.result.current.data?.pages[0]?.items[0]?.slug).toBe('bitcoin');
  await next.unmount();
  queryClient.clear();
});
