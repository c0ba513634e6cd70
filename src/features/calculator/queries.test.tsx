import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/cache/queryClient';
import { CoinDetailModel } from '@/data/coins/coin';
import { getLivePriceSnapshot, seedLivePriceFromCoin } from '@/data/live/livePrices';
import { Get } from '@/data/requests/http';
import { getCoinDetailQueryOptions } from '@/features/coin';

import { useNewestCoinQuery } from './queries';

jest.mock('@/data/requests/http', () => ({ Get: jest.fn() }));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('an amount is reckoned at the newest price of any page until the answer comes, and other pages learn of that', async () => {
  let answer = (_reply: object) => {};
  jest.mocked(Get).mockReturnValue({ promise: new Promise((resolve) => (answer = resolve)) } as never);
  const { queryKey } = getCoinDetailQueryOptions(1);
  queryClient.setQueryData(queryKey, CoinDetailModel({ id: 1, usd: 5, pricedAt: 10 }));
  seedLivePriceFromCoin({ id: 1, usd: 6, pricedAt: 20 });

  const { result } = await renderHook(() => useNewestCoinQuery(1), { wrapper });
  expect(result.current.data?.usd).toBe(6);
  answer({ data: { id: 1, usd: 7 } });
  await waitFor(() => expect(result.current.data?.usd).toBe(7));
  expect(getLivePriceSnapshot(1)?.usd).toBe(7);
  queryClient.clear();
});
