import { queryOptions, useQuery } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { getCoinDetailQueryOptions } from '@/features/coin';

import { apiGetCalculatorCoinChart, apiGetCalculatorDefaultCoins, type CoinChartWindow } from './api';

export const getCalculatorDefaultCoinsQueryOptions = () =>
  queryOptions({
    queryKey: QUERY_KEYS.market.calculatorDefaults,
    queryFn: apiGetCalculatorDefaultCoins,
    ...keepFor(STALE.MINUTES.TEN),
    // somebody who opened the calculator offline still gets its first assets
    refetchOnReconnect: ({ state }) => !state.data,
  });

export const useCalculatorDefaultCoinsQuery = () => useQuery(getCalculatorDefaultCoinsQueryOptions());

export const getCalculatorCoinChartQueryOptions = (window: CoinChartWindow) =>
  queryOptions({
    queryKey: QUERY_KEYS.market.coinChart(window),
    queryFn: () => apiGetCalculatorCoinChart(window),
    ...keepFor(STALE.MINUTES.FIVE),
  });

type ChartQuery = Partial<CoinChartWindow> & Pick<CoinChartWindow, 'interval'> & { enabled?: boolean };

export const useCalculatorCoinChartQuery = ({ id = 0, from = 0, to = 0, interval, enabled = true }: ChartQuery) =>
  useQuery({
    ...getCalculatorCoinChartQueryOptions({ id, from, to, interval }),
    enabled: enabled && Boolean(id && from && to),
  });

/** The coin's own record, fetched anew each time the calculator comes to the front. */
export const useCalculatorSelectedCoinQuery = (coinId: number | null, isFocused: boolean) =>
  useQuery({
    ...getCoinDetailQueryOptions(coinId ?? 0),
    enabled: coinId !== null && isFocused,
    staleTime: 0,
    refetchOnMount: 'always',
    refetchOnReconnect: true,
  });
