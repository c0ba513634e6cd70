import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { ThemeProvider } from '@/core/theme/theme';
import { queryClient } from '@/data/cache/queryClient';
import { CoinModel } from '@/data/coins/coin';
import { useCalculatorCoinChartQuery, useNewestCoinQuery } from '@/features/calculator';
import type { Routes } from '@/ui/navigation/routes';
import { ToastProvider } from '@/ui/toast/toast';

import { normalizePortfolio, normalizeTransaction } from './models';
import { useTransactionForm } from './useTransactionForm';

jest.mock('@/features/calculator', () => ({ useCalculatorCoinChartQuery: jest.fn(), useNewestCoinQuery: jest.fn() }));

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <LanguageProvider>
      <ThemeProvider>
        <ToastProvider>{children}</ToastProvider>
      </ThemeProvider>
    </LanguageProvider>
  </QueryClientProvider>
);

const assets = [
  { asset_id: 1, amount: '0.123456789012345678' },
  { asset_id: 2, amount: 900 },
];
const portfolio = normalizePortfolio({ id: 'p', assets })!;
const gold = { id: 3, name: 'Gold', fa_name: 'طلا', symbol: 'XAU', logo: '' };
const dollar = { id: 4, name: 'US Dollar', fa_name: 'دلار', symbol: 'USD', logo: '' };
const bitcoin = { id: 1, name: 'Bitcoin', fa_name: 'بیت‌کوین', symbol: 'BTC', logo: '' };

const open = (params: Omit<Routes['AddTransaction'], 'portfolio'>) =>
  renderHook(() => useTransactionForm({ ...params, portfolio } as Routes['AddTransaction']), { wrapper });

/** A history that begins in 2025. */
const showPast = (price: number | string) =>
  jest.mocked(useCalculatorCoinChartQuery).mockImplementation(({ from = 0 }) => {
    const data = from > Date.UTC(2025, 0, 2) ? [[from, price, 100_000]] : [[from, null, 90_000]];
    return { data, isFetching: false, error: null, errorUpdatedAt: 0 } as never;
  });

afterEach(() => queryClient.clear());
beforeEach(() => {
  storage.set('ASYNC_CHOOSED_LANGUAGE', 'en');
  showPast('65432.78');
  jest.mocked(useNewestCoinQuery).mockImplementation((id) => {
    const bitcoinNow = { id, usd: '70000', toman: 7_700_000_000, type: id === gold.id ? 'commodity' : 'coin' };
    const data = id === dollar.id ? { id, usd: 1, toman: 110_000, type: 'fiat' } : bitcoinNow;
    return { data, isFetching: false, error: null, errorUpdatedAt: 0 } as never;
  });
});

test('an edit sends what was stored, to the last decimal, until somebody changes it', async () => {
  const time = '2025-03-21T10:00:00.000Z';
  const stored = { id: 1, type: 'buy', time, amount: '2.5', unit_price_usd: 1.23456, usd_irt_rate: 98_765.4 };
  const editObject = normalizeTransaction(stored)!;
  const { result } = await open({ type: 'edit', coinItem: bitcoin, editObject });
  const unchanged = { type: 'buy', amount: '2.5', unit_price_usd: 1.23456, usd_irt_rate: 98_765.4, time };
  expect(result.current.price.text).toBe('1.235');
  expect(result.current.check()).toEqual(unchanged);

  await act(() => result.current.changeDay('2025/4/2'));
  expect(result.current.check()).toEqual({ ...unchanged, time: expect.stringMatching(/^2025-04-02T10/) });
  await act(() => result.current.price.onTextChange('70000'));
  expect(result.current.check()).toMatchObject({ unit_price_usd: 70_000, usd_irt_rate: 98_765.4 });
  // typed back to what it was
  await act(() => result.current.price.onTextChange('1.235'));

  await act(() => result.current.changeDay());
  expect(result.current.check()).toBe('time');
  await act(() => result.current.changeDay('2025/03/21'));
  expect(result.current.check()).toEqual(unchanged);
});

test('a stored price in Toman stays in Toman, to the last decimal', async () => {
  const time = '2025-03-21T10:00:00.000Z';
  const stored = { id: 1, type: 'buy', time, amount: 1, unit_price_usd: 1234.56789, usd_irt_rate: 98_765.4 };
  const { result } = await open({ type: 'edit', coinItem: gold, editObject: normalizeTransaction(stored)! });
  await act(() => result.current.changeDay('2025/04/02'));
  expect(result.current.price.text).toBe('۱۲۱,۹۳۲,۵۹۱');
  expect(result.current.check()).toMatchObject({ unit_price_usd: 1234.56789, usd_irt_rate: 98_765.4 });
  await act(() => result.current.rate.onTextChange('50000'));
  expect(result.current.price.text).toBe('۱۲۱,۹۳۲,۵۹۱');
  expect(result.current.check()).toMatchObject({ unit_price_usd: (1234.56789 * 98_765.4) / 50_000 });
});

test('what somebody has typed stays on another day, and goes with another asset', async () => {
  const { result } = await open({ type: 'add', coinItem: gold });
  await act(() => result.current.changeAmount('97000000'));
  await act(() => result.current.price.onTextChange('48500000'));
  expect(result.current.check()).toMatchObject({ amount: 2, usd_irt_rate: 110_000 });
  await act(() => result.current.changeDay('2025/04/02'));
  expect(result.current.price.text).toBe('۴۸,۵۰۰,۰۰۰');
  expect(result.current.check()).toMatchObject({ amount: 2, unit_price_usd: 485, usd_irt_rate: 100_000 });
  await act(() => result.current.changeAsset(bitcoin));
  expect(result.current.price.text).toBe('65,433');
});

test('gold is asked for in Toman before its record is there, and nothing when nobody knows what it is', async () => {
  const failed = { error: { status: 404 }, errorUpdatedAt: 1, isFetching: false } as never;
  jest.mocked(useNewestCoinQuery).mockReturnValue(failed);
  const picked = CoinModel({ ...gold, slug: 'emami-coin', type: 'commodity' });
  const { result } = await open({ type: 'add', coinItem: picked });
  expect(result.current.price).toMatchObject({ isToman: true, text: '' });
  await act(() => result.current.price.onTextChange('104000000'));
  await act(() => result.current.changeAmount('104000000'));
  expect(result.current.check()).toBe('rate');
  await act(() => result.current.rate.onTextChange('100000'));
  expect(result.current.check()).toMatchObject({ amount: 1, unit_price_usd: 1040 });

  await act(() => result.current.changeAsset(gold));
  expect(result.current.isAssetKnown).toBe(false);
  expect(result.current.check()).toBe('price');
});

test('a price that cannot be renewed after a glance at another app stays, an older one is none of today', async () => {
  jest.useFakeTimers({ now: new Date(2025, 3, 2, 12) });
  const watched = jest.spyOn(AppState, 'addEventListener');
  const data = { id: 1, usd: 70_000, toman: 7_700_000_000, type: 'coin' };
  const failed = { data, error: { status: 0 }, errorUpdatedAt: 1, isFetching: false };
  const show = (dataUpdatedAt: number) =>
    jest.mocked(useNewestCoinQuery).mockReturnValue({ ...failed, dataUpdatedAt } as never);
  show(Date.now());
  const { result, rerender } = await open({ type: 'add', coinItem: bitcoin });
  const leaveFor = (milliseconds: number) =>
    act(() => {
      const tell = (state: AppStateStatus) => watched.mock.calls.forEach(([, listen]) => listen(state));
      tell('background');
      jest.setSystemTime(Date.now() + milliseconds);
      tell('active');
    });
  await act(() => jest.advanceTimersByTime(10 * 60_000));
  await leaveFor(1000);
  expect(result.current.price.text).toBe('70,000');
  await leaveFor(10 * 60_000);
  expect(result.current.price.text).toBe('');
  await leaveFor(1000);
  expect(result.current.price.text).toBe('');
  show(Date.now());
  await rerender(undefined);
  expect(result.current.price.text).toBe('70,000');
  // one that was old when the form first showed it
  show(Date.now() - 3 * 60_000);
  await rerender(undefined);
  expect(result.current.price.text).toBe('');
  jest.useRealTimers();
});

test('a form that is left open over midnight is one of the new day', async () => {
  jest.useFakeTimers({ now: new Date(2025, 3, 2, 23, 50) });
  const { result } = await open({ type: 'add', coinItem: bitcoin });
  expect(result.current.price.text).toBe('70,000');
  await act(() => jest.advanceTimersByTime(20 * 60_000));
  expect(result.current.firstDay.toString()).toBe('2025-04-03');
  expect(result.current.price.text).toBe('70,000');
  await act(() => result.current.changeDay('2025/04/02'));
  expect(result.current.price.text).toBe('65,433');
  jest.useRealTimers();
});

test('proposes no price for a day without one', async () => {
  const { result } = await open({ type: 'add', coinItem: bitcoin });
  await act(() => result.current.changeDay('2024/05/01'));
  expect(result.current.price.text).toBe('');
  expect(result.current.check()).toBe('price');
});

test('a trade of today has the price that the app shows now', async () => {
  const { result, rerender } = await open({ type: 'add', coinItem: bitcoin });
  await act(() => result.current.changeUnit('usd'));
  await act(() => result.current.changeAmount('35000'));
  expect(result.current.check()).toMatchObject({ amount: 0.5, unit_price_usd: 70_000, usd_irt_rate: 110_000 });

  const { entry } = result.current;
  const data = { id: 1, usd: 69_000, toman: 7_590_000_000, type: 'coin' };
  jest.mocked(useNewestCoinQuery).mockReturnValue({ data, isFetching: false, error: null, errorUpdatedAt: 0 } as never);
  await rerender(undefined);
  expect(result.current).toMatchObject({ entry, price: { text: '69,000' } });
  await act(() => result.current.price.onTextChange('70000'));
  expect(result.current.entry).not.toBe(entry);
});

test('what was paid for gold is entered in Toman', async () => {
  const { result } = await open({ type: 'add', coinItem: gold });
  await act(() => result.current.changeDay('2025/04/02'));
  expect(result.current.price.text).toBe('۶,۵۴۳,۲۷۸,۰۰۰');
  // whoever corrects the dollar's price empties its field first
  await act(() => result.current.rate.onTextChange(''));
  expect(result.current.price.text).toBe('۶,۵۴۳,۲۷۸,۰۰۰');
  await act(() => result.current.rate.onTextChange('200000'));
  expect(result.current.price).toMatchObject({ text: '۶,۵۴۳,۲۷۸,۰۰۰', number: 32_716.39 });
  await act(() => result.current.rate.onTextChange('100000'));
  await act(() => result.current.price.onTextChange('۹۲۰۰۰۰۰۰'));
  await act(() => result.current.changeAmount('184000000'));
  expect(result.current.check()).toMatchObject({ amount: 2, unit_price_usd: 920, usd_irt_rate: 100_000 });
  await act(() => result.current.rate.onTextChange('0'));
  expect(result.current.check()).toBe('rate');
});

test('what was paid for a dollar is asked for once', async () => {
  const { result } = await open({ type: 'add', coinItem: dollar });
  await act(() => result.current.changeDay('2025/04/02'));
  expect(result.current.asksForRate).toBe(false);
  await act(() => result.current.price.onTextChange('91500'));
  await act(() => result.current.changeAmount('183000'));
  expect(result.current.check()).toMatchObject({ amount: 2, unit_price_usd: 1, usd_irt_rate: 91_500 });
});

const showStableCoin = (usd: number) => {
  const coin = CoinModel({ id: 5, slug: 'tether', type: 'coin', usd, tags: [{ slug: 'stablecoin' }] });
  jest.mocked(useNewestCoinQuery).mockReturnValue({
    data: { ...coin, toman: Math.round(usd * 118_820) },
    isFetching: false,
    error: null,
    errorUpdatedAt: 0,
  } as never);
  return coin;
};

test('what was paid for a Tether is its price in Toman, never one in dollars', async () => {
  const tether = showStableCoin(0.9999);
  const { result } = await open({ type: 'add', coinItem: tether });
  expect(result.current.price).toMatchObject({ isToman: true, text: '۱۱۸,۸۰۸' });
  expect(result.current.asksForRate).toBe(false);
  await act(() => result.current.price.onTextChange('112300'));
  await act(() => result.current.changeAmount('1123000'));
  expect(result.current.check()).toMatchObject({ amount: 10, unit_price_usd: 1, usd_irt_rate: 112_300 });
});

test('a coin that is off the dollar has the price that it had that day', async () => {
  const coin = showStableCoin(0.951);
  const { result } = await open({ type: 'add', coinItem: coin });
  await act(() => result.current.changeUnit('coin'));
  await act(() => result.current.changeAmount('10'));
  expect(result.current.check()).toMatchObject({ unit_price_usd: 0.951, usd_irt_rate: 118_820 });
  showPast(1.002);
  await act(() => result.current.changeDay('2025/04/02'));
  expect(result.current.price).toMatchObject({ isToman: true, text: '۱۰۰,۲۰۰' });
  expect(result.current.check()).toMatchObject({ unit_price_usd: 1, usd_irt_rate: 100_200 });

  // typed in Toman, it stays in Toman on a day on which the coin was no dollar
  await act(() => result.current.price.onTextChange('98000'));
  showPast(0.951);
  await act(() => result.current.changeDay('2025/04/03'));
  expect(result.current.price).toMatchObject({ isToman: true, text: '۹۸,۰۰۰' });
  expect(result.current.check()).toMatchObject({ unit_price_usd: 0.98, usd_irt_rate: 100_000 });
});

test.each([
  ['dollars', () => dollar, 110_000],
  ['Tethers', () => showStableCoin(0.9999), 118_820],
])('%s that were a gift cost nothing, at the rate of the day', async (_what, show, rate) => {
  const coinItem = show();
  const gift = { unit_price_usd: 0, usd_irt_rate: rate };
  const { result } = await open({ type: 'add', coinItem });
  await act(() => result.current.changeUnit('coin'));
  await act(() => result.current.changeAmount('10'));
  await act(() => result.current.price.onTextChange('0'));
  expect(result.current.check()).toMatchObject(gift);
  await act(() => result.current.price.onTextChange('112300'));
  expect(result.current.check()).toMatchObject({ unit_price_usd: 1, usd_irt_rate: 112_300 });

  const time = '2025-03-21T10:00:00.000Z';
  const editObject = normalizeTransaction({ id: 1, type: 'buy', time, amount: 10, ...gift })!;
  const edit = await open({ type: 'edit', coinItem, editObject });
  expect(edit.result.current.check()).toMatchObject(gift);
  await act(() => edit.result.current.price.onTextChange('112300'));
  expect(edit.result.current.check()).toMatchObject({ unit_price_usd: 1, usd_irt_rate: 112_300 });
});

test('selling all of an asset does not sell all of the next one', async () => {
  const { result } = await open({ type: 'add', coinItem: bitcoin });
  await act(() => result.current.changeType('sell'));
  await act(() => result.current.changeUnit('coin'));
  await act(() => result.current.takeAll('0.123456789012345678'));
  expect(result.current.check()).toMatchObject({ amount: '0.123456789012345678' });
  await act(() => result.current.changeAsset({ ...bitcoin, id: 2 }));
  expect(result.current.check()).toMatchObject({ amount: 0.12345678901234568 });
});
