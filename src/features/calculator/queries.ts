import { queryOptions } from '@tanstack/react-query';
import { useEffect } from 'react';

import { figures, keepFor, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { withNewestPrices } from '@/data/live/coinUpdates';
import { seedLivePriceFromCoin } from '@/data/live/livePrices';
import { getCoinDetailQueryOptions } from '@/features/coin';
import { getMarketHeaderBaseQueryOptions } from '@/features/coins';

import { apiGetCalculatorCoinChart, apiGetCalculatorDefaultCoins, type CoinChartWindow } from './api';

export const getCalculatorDefaultCoinsQueryOptions = () =>
  queryOptions({
    queryKey: QUERY_KEYS.market.calculatorDefaults,
    queryFn: apiGetCalculatorDefaultCoins,
    ...keepFor(STALE.MINUTES.TEN),
    ...figures,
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

/** For what is reckoned with: asked anew each time its page, or the app with it, comes to the front. */
const newest = {
  staleTime: 0,
  refetchOnMount: 'always',
  refetchOnWindowFocus: 'always',
  refetchOnReconnect: true,
} as const;

/** The coin's own record; until it has come, the former one with the newest prices that other pages were told. */
export const useNewestCoinQuery = (coinId: number | null, isFocused = true) => {
  const query = useQuery({
    ...getCoinDetailQueryOptions(coinId ?? 0),
    select: withNewestPrices,
    enabled: coinId !== null && isFocused,
    ...newest,
  });
  const { data } = query;
  useEffect(() => void seedLivePriceFromCoin(data), [data]);
  return query;
};

/** What a dollar costs in Toman is one of the market's figures. */
export const useCalculatorMarketQuery = (isFocused: boolean) =>
  useQuery({ ...getMarketHeaderBaseQueryOptions(), enabled: isFocused, ...newest });
