import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { queryClient } from '@/data/cache/queryClient';
import { CoinModel } from '@/data/coins/coin';

import { normalizeWatchlist } from './models';
import { getDefaultWatchlistQueryOptions } from './queries';
import { useWatchlistOrderSave } from './useWatchlistOrderSave';

jest.mock('./api');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <LanguageProvider>{children}</LanguageProvider>
  </QueryClientProvider>
);

test('the phone stores the last order, also when a former one is still on its way', async () => {
  storage.set('access_token', 'token');
  const data = normalizeWatchlist({ watchlist_id: 7, coins: [1, 2, 3].map((id) => CoinModel({ id })) });
  queryClient.setQueryData(getDefaultWatchlistQueryOptions().queryKey, { status: 'success', data });
  const { result } = await renderHook(() => useWatchlistOrderSave(7), { wrapper });
  await act(() => result.current([2, 1, 3]));
  await act(() => result.current([3, 2, 1]));
  const stored = JSON.parse(storage.get('cached_default_watchlist') ?? '') as { data: typeof data };
  expect(stored.data?.coins.map(({ id }) => id)).toEqual([3, 2, 1]);
  queryClient.clear();
});
