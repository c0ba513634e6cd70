import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/cache/queryClient';
import { UnknownOutcome } from '@/data/publishing/lostAnswer';
import { configureRequestQueue } from '@/data/requests/queue';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { signIn } from '@/data/testing/signIn';

import { apiCreatePortfolio, apiGetPortfolioTransactions, type TransactionBody } from './api';
import { useCreatePortfolioTransactionMutation, useDeletePortfolioTransactionMutation } from './mutations';
import { getDefaultPortfolioQueryOptions, useDefaultPortfolioQuery, usePortfolioTransactionsQuery } from './queries';
import { type Attempts, placeTransaction, recordTransaction } from './recordTransaction';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);
jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

const GOLD = 27_502;
const key = { portfolioId: '', assetId: GOLD };

beforeAll(async () => {
  configureRequestQueue({ maxConcurrentRequests: 50, delayBetweenRequests: 0, rateLimitEnabled: false });
  await startBackend();
  await signIn();
  key.portfolioId = (await apiCreatePortfolio('Gold'))!.id;
});
afterAll(stopBackend);
afterEach(() => queryClient.clear());

const begin = (): { entry: string; attempts: Attempts } => ({
  entry: '',
  attempts: { trades: [], mayBeStored: false },
});

const purchase: TransactionBody = {
  type: 'buy',
  amount: 2,
  unit_price_usd: 500,
  usd_irt_rate: 100_000,
  time: '2025-12-24T10:50:00.000Z',
};

test('what was bought that day can be sold, whatever the hour it is entered', async () => {
  await recordTransaction({ ...key, body: await placeTransaction(purchase, key), ...begin() });
  const sale = { ...purchase, type: 'sell', time: '2025-12-24T10:20:00.000Z' } as const;
  await recordTransaction({ ...key, body: await placeTransaction(sale, key), ...begin() });
  expect(await apiGetPortfolioTransactions(key)).toMatchObject([
    { type: 'sell', time: '2025-12-24T10:50:01.000Z' },
    { type: 'buy', time: purchase.time },
  ]);
});

test('a trade of another day is placed at its own time when nobody knows the others', async () => {
  const path = `/app/api/v1/portfolio/${key.portfolioId}/assets/${GOLD}/transactions`;
  await switchBackend('answers', { method: 'GET', path, status: 500 });
  expect(await placeTransaction(purchase, key)).toEqual(purchase);
});

test.each([
  ['the server is asked, and has nothing', { cut: 'before' }, false, false],
  ['the server refuses it', { status: 400 }, false, false],
  ['its answer is lost and no question gets one', { cut: 'after' }, true, true],
])('a trade may be stored after a press: %s', async (_case, answer, isListDown, mayBeStored) => {
  const form = begin();
  const path = `/app/api/v1/portfolio/${key.portfolioId}/assets/${GOLD + 2}/transactions`;
  await switchBackend('answers', { method: 'POST', path, ...answer });
  if (isListDown) await switchBackend('answers', { method: 'GET', path, status: 500 });
  const press = () => recordTransaction({ ...key, assetId: GOLD + 2, body: purchase, ...form });
  await expect(press()).rejects.toBeDefined();
  expect(form.attempts.mayBeStored).toBe(mayBeStored);
});

test('a stored trade whose answer got lost is corrected only when people have changed the form since', async () => {
  const asset = { ...key, assetId: GOLD + 3 };
  const { attempts } = begin();
  const path = `/app/api/v1/portfolio/${key.portfolioId}/assets/${asset.assetId}/transactions`;
  await switchBackend('answers', { method: 'POST', path, cut: 'after' });
  await switchBackend('answers', { method: 'GET', path, status: 500 });
  await expect(recordTransaction({ ...asset, body: purchase, entry: '$1000', attempts })).rejects.toThrow(
    UnknownOutcome,
  );
  const atNewPrices = { ...purchase, amount: 1.9, time: '2025-12-24T10:51:00.000Z' };
  await recordTransaction({ ...asset, body: atNewPrices, entry: '$1000', attempts });
  expect(await apiGetPortfolioTransactions(asset)).toMatchObject([{ amount: 2, time: purchase.time }]);

  const stored = (await apiGetPortfolioTransactions(asset))[0]!;
  await switchBackend('answers', {
    method: 'PATCH',
    path: `/app/api/v1/portfolio/${key.portfolioId}/transactions/${stored.id}`,
    status: 503,
  });
  const corrected = { ...asset, body: { ...purchase, amount: 1.9 }, entry: '$950', attempts };
  await expect(recordTransaction(corrected)).rejects.toMatchObject({ status: 503 });
  await recordTransaction(corrected);
  expect(await apiGetPortfolioTransactions(asset)).toMatchObject([{ amount: 1.9 }]);
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('holdings that could not be renewed after a purchase are known to be behind, until they are', async () => {
  const use = () => ({ shown: useDefaultPortfolioQuery(), record: useCreatePortfolioTransactionMutation() });
  const { assets } = (await queryClient.fetchQuery(getDefaultPortfolioQueryOptions()))!;
  const { result } = await renderHook(use, { wrapper });
  await switchBackend('answers', { method: 'GET', path: '/app/api/v1/portfolio', status: 500 });
  await act(() => result.current.record.mutateAsync({ ...key, assetId: GOLD + 1, body: purchase, ...begin() }));
  expect(result.current.shown.data).toMatchObject({ isBehind: true, assets: { length: assets.length } });
  await act(() => result.current.shown.refetch());
  expect(result.current.shown.data).toMatchObject({ isBehind: false, assets: { length: assets.length + 1 } });
});

test.each([
  ['has taken place', 1, 'deleted'],
  ['is seen to have taken place when no answer comes at all', 2, 'failed'],
])('a deletion whose answer is lost %s', async (_what, times, outcome) => {
  await recordTransaction({ ...key, body: purchase, ...begin() });
  const use = () => ({ shown: usePortfolioTransactionsQuery(key), remove: useDeletePortfolioTransactionMutation() });
  const { result } = await renderHook(use, { wrapper });
  await waitFor(() => expect(result.current.shown.data).toBeDefined());
  const rows = result.current.shown.data!;
  const transactionId = rows[0]!.id;
  const path = `/app/api/v1/portfolio/${key.portfolioId}/transactions/${transactionId}`;
  await switchBackend('answers', { method: 'DELETE', path, times, cut: 'after' });
  const removal = result.current.remove.mutateAsync({ ...key, transactionId });
  expect(
    await act(() =>
      removal.then(
        () => 'deleted',
        () => 'failed',
      ),
    ),
  ).toBe(outcome);
  await waitFor(() => expect(result.current.shown.data).toHaveLength(rows.length - 1));
});
