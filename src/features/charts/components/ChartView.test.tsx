/*
 * Renders the whole chart view inside its providers, with the canvas and the network replaced, and
 * reads what the header and the overlay show. Late figures reach the header through the shared
 * query client, the failed state comes in through the props.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';

import { ChartTypes } from '../kinds';
import type { ChartHistoryPoint } from '../models';
import { ChartView } from './ChartView';

// This canvas draws nothing and never calls onReady, so a drawn chart keeps its loader and gets no
// marks; the header is there all the same.
jest.mock('./ChartCanvas', () => ({ ChartCanvas: () => null }));
// nothing is fetched: the figures come when a test sends them
jest.mock('@/data/requests/http', () => ({ Get: () => ({ promise: new Promise(() => {}) }) }));

// The tests share one client, so figures left in its cache would show up in the next test.
afterEach(() => queryClient.clear());

const history: ChartHistoryPoint[] = [
  [1, 1e12, '100000', '0.00001234'],
  [2, 2e12, '100000', '0.00002'],
];

const draw = (props: Omit<ComponentProps<typeof ChartView>, 'chart'>, type: 0 | 3, rows = history) =>
  render(
    <GestureHandlerRootView>
      <QueryClientProvider client={queryClient}>
        <LanguageProvider>
          <ThemeProvider>
            <ChartView
              chart={{ type, shape: 'line', width: 300, height: 300, charts: [{ color: '#000000', history: rows }] }}
              {...props}
            />
          </ThemeProvider>
        </LanguageProvider>
      </QueryClientProvider>
    </GestureHandlerRootView>,
  );

test('the market cap takes figures that arrive after the chart', async () => {
  await draw({}, ChartTypes.MarketcapType);
  await act(() =>
    queryClient.setQueryData(QUERY_KEYS.market.headerBase, {
      market_cap: { value_usd: 3e12, value_change_percent_24h: 1.5 },
    }),
  );
  // The last history row holds 2e12, so $3.00T can only come from the 3e12 put into the cache
  // after the first drawing.
  expect(await screen.findByText('$3.00T')).toBeTruthy();
  expect(screen.getByText('1.5%')).toBeTruthy();
});

test('a failed chart offers another try', async () => {
  const tryAgain = jest.fn();
  await draw({ emptyChart: { show: true, emptyText: 'خالی', tryAgain } }, ChartTypes.MarketcapType, []);
  await fireEvent.press(screen.getByText('دوباره تلاش کنید'));
  expect(screen.getByText('خالی')).toBeTruthy();
  expect(tryAgain).toHaveBeenCalledTimes(1);
});
