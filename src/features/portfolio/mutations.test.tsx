import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/cache/queryClient';

import { useDeletePortfolioAssetMutation } from './mutations';

jest.mock('./api', () => ({ apiDeletePortfolioAsset: () => Promise.resolve() }));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('a change that is stored is not held up by figures that do not come', async () => {
  jest.useFakeTimers();
  jest.spyOn(queryClient, 'invalidateQueries').mockReturnValue(new Promise(() => {}));
  const { result } = await renderHook(useDeletePortfolioAssetMutation, { wrapper });
  await act(() => result.current.mutate({ portfolioId: 'p', assetId: 1 }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current.isPending).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current.isSuccess).toBe(true);
  jest.useRealTimers();
});
