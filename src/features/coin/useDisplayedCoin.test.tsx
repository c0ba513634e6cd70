import { NavigationContainer, type RouteProp, StackActions, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { queryClient } from '@/data/cache/queryClient';
import { CoinDetailModel } from '@/data/coins/coin';
import { getPriceTime } from '@/data/coins/pricedAt';
import { getLivePriceSnapshot, seedLivePriceFromCoin } from '@/data/live/livePrices';
import { CoinProvider, useCoinContext } from '@/features/coins';
import { navigationRef } from '@/ui/navigation/navigationRef';
import type { Routes } from '@/ui/navigation/routes';

import { getCoinDetailQueryOptions } from './queries';
import { useDisplayedCoin } from './useDisplayedCoin';

const Stack = createNativeStackNavigator<Routes>();
const Home = () => null;
const Coin = () => {
  useDisplayedCoin(useRoute<RouteProp<Routes, 'CoinDetail'>>().params.idOrSlug);
  return null;
};
const CurrentCoin = () => <Text testID="current">{useCoinContext().coinObject.slug}</Text>;

const getCurrent = () => screen.getByTestId('current').props.children as string;
const go = (action: Parameters<typeof navigationRef.dispatch>[0]) => act(() => navigationRef.dispatch(action));
const cache = (id: number, slug: string, usd: number) =>
  queryClient.setQueryData(getCoinDetailQueryOptions(id).queryKey, CoinDetailModel({ id, slug, usd }));

beforeEach(() =>
  render(
    <QueryClientProvider client={queryClient}>
      <CoinProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name="BottomTabs" component={Home} />
            <Stack.Screen name="CoinDetail" component={Coin} />
          </Stack.Navigator>
        </NavigationContainer>
        <CurrentCoin />
      </CoinProvider>
    </QueryClientProvider>,
  ),
);
afterEach(() => queryClient.clear());

test('the coin on top is the current one, also after another was closed above it', async () => {
  cache(1, 'bitcoin', 70_000);
  cache(2, 'ethereum', 2500);
  await go(StackActions.push('CoinDetail', { idOrSlug: 1 }));
  expect(getCurrent()).toBe('bitcoin');
  await go(StackActions.push('CoinDetail', { idOrSlug: 2 }));
  expect(getCurrent()).toBe('ethereum');
  await go(StackActions.pop());
  expect(getCurrent()).toBe('bitcoin');
  await go(StackActions.pop());
  expect(getCurrent()).toBe('');
});

test('a record from the cache does not bring back an old price', async () => {
  cache(3, 'litecoin', 80);
  seedLivePriceFromCoin({ id: 3, usd: 95, pricedAt: getPriceTime() + 1 });
  await go(StackActions.push('CoinDetail', { idOrSlug: 3 }));
  expect(getLivePriceSnapshot(3)?.usd).toBe(95);
});
