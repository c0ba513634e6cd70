import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { queryClient } from '@/data/cache/queryClient';
import type { PriceTick } from '@/data/coins/priceTick';
import { publishSocketPrice } from '@/data/live/livePrices';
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

const refusal: RequestError = { message: '', status: 500 };
const timeOut: RequestError = { message: '', status: 0, hasTimedOut: true };

test.each<[string, RequestError, PriceTick, unknown]>([
  ['is sent when the server refuses a newer one', refusal, {}, { usd: 65_000 }],
  ['is not sent on a line on which nothing moves', timeOut, {}, timeOut],
  ['gives way to one that has come while the question hung', timeOut, { pusd: 66_000 }, { usd: 66_000 }],
])('the price of the page before %s', async (_case, failure, tick, told) => {
  jest.mocked(apiGetAlarmLiveCoin).mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    publishSocketPrice(1, tick);
    throw failure;
  });
  const opened = readAlarmCoin({ id: 1, usd: 65_000 });
  const { result, unmount } = await renderHook(() => useAlarmCoin({ opened, isFocused: true }), { wrapper });
  const outcome = await act(() => result.current.getConfirmed().catch((reason: unknown) => reason));
  expect(outcome).toMatchObject(told as object);
  await unmount();
  queryClient.clear();
});
