/*
 * Checks what a user is told when the answer to a rating gets lost. The API module and the toast
 * are replaced, while the hook, its mutation and the query cache are real, so the retry and the
 * second look at the server run as in the app. Each case differs only in what that second look
 * finds.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { queryClient } from '@/data/cache/queryClient';

import { ExchangeDetailModel } from '../models';
import { apiGetExchangeDetail, apiRateExchange } from './api';
import { useExchangeRating } from './useExchangeRating';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);
// Replaces the API functions with empty mocks; every test has to give them their behaviour.
jest.mock('./api');
/**
 * The prefix `mock` is required: Jest lifts `jest.mock` above the declarations and lets its
 * factory use outer variables only under such names.
 */
const mockToast = jest.fn();
jest.mock('@/ui/toast/toast', () => ({ useToast: () => mockToast }));
// The query client is shared by the module, so a cached record would otherwise reach the next
// case.
afterEach(() => queryClient.clear());

const withStars = (stars: number) => {
  const exchange = ExchangeDetailModel();
  return { ...exchange, id: 3, rating: { ...exchange.rating, user_exchange_rate: stars } };
};
const broken = { status: 503, message: '' };

// the user had given two stars and presses the fourth
test.each([
  ['the server has them', async () => withStars(4), 'success', false],
  ['the server has the old ones', async () => withStars(2), 'fail', true],
  ['nobody can tell', () => Promise.reject(broken), 'fail', true],
])('stars whose answer got lost: %s', async (_case, ask, type, isInDoubt) => {
  // Rejects on every call, so the retry fails as well.
  jest.mocked(apiRateExchange).mockRejectedValue(broken);
  jest.mocked(apiGetExchangeDetail).mockImplementation(ask);
  const { result } = await renderHook(() => useExchangeRating(withStars(2)), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <LanguageProvider>{children}</LanguageProvider>
      </QueryClientProvider>
    ),
  });
  // Waits until `rate` has settled; it reports failures by toast and does not throw.
  await act(() => result.current.rate(4));
  expect(mockToast).toHaveBeenLastCalledWith(expect.objectContaining({ type }));
  expect(result.current.isInDoubt).toBe(isInDoubt);
});
