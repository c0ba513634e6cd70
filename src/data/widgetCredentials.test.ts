import { getPortfolioWidget } from '@/platform/portfolioWidget';

import { clearPortfolioWidgetAuth, hasPortfolioWidgetAuth, syncPortfolioWidgetAuth } from './widgetCredentials';

jest.mock('@/platform/portfolioWidget', () => ({ getPortfolioWidget: jest.fn(() => ({})) }));

const never = () => new Promise<never>(() => {});
const sara = { accessToken: 'a', refreshToken: 'r' };
const useWidget = (widget: ReturnType<typeof getPortfolioWidget>) =>
  jest.mocked(getPortfolioWidget).mockReturnValue(widget);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('does without a widget', async () => {
  useWidget({});
  await expect(syncPortfolioWidgetAuth(sara)).resolves.toBe(false);
  await expect(hasPortfolioWidgetAuth()).resolves.toBeUndefined();
  await expect(clearPortfolioWidgetAuth()).resolves.toBeUndefined();
});

it('waits 2.5 seconds at most', async () => {
  useWidget({ syncAuth: never, clearAuth: never, hasAuth: never });
  const answers = Promise.all([syncPortfolioWidgetAuth(sara), hasPortfolioWidgetAuth(), clearPortfolioWidgetAuth()]);
  await jest.advanceTimersByTimeAsync(2500);
  await expect(answers).resolves.toEqual([false, undefined, undefined]);
});

it('forgets the user also when a hand-over ends after the logout', async () => {
  let held = '';
  useWidget({
    syncAuth: async (accessToken) => {
      await new Promise((resolve) => setTimeout(resolve, 3000));
      held = accessToken;
    },
    clearAuth: async () => {
      held = '';
    },
  });
  void syncPortfolioWidgetAuth(sara);
  await clearPortfolioWidgetAuth();
  await jest.advanceTimersByTimeAsync(3000);
  expect(held).toBe('');
});
