import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { queryClient } from '@/data/cache/queryClient';
import type { RequestError } from '@/data/requests/errors';

import { apiGetAlarmLiveCoin } from './api';
import { readAlarmCoin } from './models';
import { useAlarmCoin } from './useAlarmCoin';

jest.mock('./api', () => ({ apiGetAlarmLiveCoin: jest.fn() }));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <LanguageProvider>{children}</LanguageProvider>
  </QueryClientProvider>
);

test.each<[string, RequestError, boolean]>([
  ['is sent when the server refuses a newer one', { message: '', status: 500 }, true],
  ['is not sent on a line on which nothing moves', { message: '', status: 0, hasTimedOut: true }, false],
])('the price of the page before %s', async (_case, failure, isSent) => {
  jest.mocked(apiGetAlarmLiveCoin).mockRejectedValue(failure);
  const opened = readAlarmCoin({ id: 1, usd: 65_000 });
  const { result, unmount } = await renderHook(() => useAlarmCoin({ opened, isFocused: true }), { wrapper });
  const outcome = await act(() => result.current.getConfirmed().catch((reason: unknown) => reason));
  expect(outcome).toEqual(isSent ? opened : failure);
  await unmount();
  queryClient.clear();
});
