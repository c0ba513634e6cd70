import { NavigationContainer, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';
import { queryClient } from '@/data/cache/queryClient';
import { CoinModel } from '@/data/coins/coin';
import { configureRequestQueue } from '@/data/requests/queue';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import type { Routes } from '@/ui/navigation/routes';

import { updateConverterPreferences } from '../preferences';
import { Calculator } from './Calculator';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

beforeAll(async () => {
  configureRequestQueue({ maxConcurrentRequests: 50, delayBetweenRequests: 0, rateLimitEnabled: false });
  // the navigation library warns of functions in parameters
  jest.spyOn(console, 'warn').mockImplementation();
  await startBackend();
});
afterAll(stopBackend);
afterEach(() => queryClient.clear());

const Stack = createNativeStackNavigator<Routes>();
const solana = CoinModel({ id: 5, name: 'Solana', slug: 'solana', symbol: 'SOL', usd: 150, toman: 17_000_000 });

const Picker = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'ChooseCoins'>>();
  const pick = () => {
    if (!params.multiSelected) params.callbackData?.(params.id, solana);
    navigation.goBack();
  };
  return <Button title="pick Solana" onPress={pick} />;
};

const open = (params: Routes['Calculator']) =>
  render(
    <QueryClientProvider client={queryClient}>
      <LanguageProvider>
        <ThemeProvider>
          <NavigationContainer initialState={{ routes: [{ name: 'Calculator', params }] }}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Calculator" component={Calculator} />
              <Stack.Screen name="ChooseCoins" component={Picker} />
            </Stack.Navigator>
          </NavigationContainer>
        </ThemeProvider>
      </LanguageProvider>
    </QueryClientProvider>,
  );

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('an asset that is picked while the first ones still arrive stays, and so does what was typed', async () => {
  const path = '/app/api/v1/pub/market';
  await switchBackend('answers', { path, delay: 1500, times: 2 });
  await open({ showHeader: true });
  expect(screen.getAllByText('—')).toHaveLength(3);
  await fireEvent.changeText(screen.getAllByLabelText('واحد')[0]!, '۲٫۵');
  await fireEvent.press(screen.getAllByRole('button', { name: 'انتخاب دارایی' })[0]!);
  await press('pick Solana');
  await screen.findByLabelText('ETH واحد', undefined, { timeout: 4000 });
  expect(screen.getByLabelText('SOL واحد').props.value).toBe('2.5');
});

test('a price that did not come leaves no figure, until it is asked for again', async () => {
  const path = '/app/api/v1/pub/market/chart/coin';
  await switchBackend('answers', { path, query: { interval: '1d' }, status: 500, times: 9 });
  await open({ showHeader: true, initScreen: 'Roi' });
  await screen.findByText('SOL');
  await fireEvent.changeText(screen.getByLabelText('حجم خریداری شده:'), '1000000');
  await fireEvent.changeText(screen.getByLabelText('سال'), '1400');
  expect(await screen.findAllByText('—')).toHaveLength(3);
  await act(() => switchBackend('reset'));
  await press('دوباره تلاش کنید');
  expect(await screen.findAllByText(/^\$[\d,.]+$/)).toHaveLength(2);
  expect(screen.queryByText('—')).toBeNull();
});

test('an asset that did not come is asked for again', async () => {
  await switchBackend('answers', { path: '/app/api/v1/pub/market/443', status: 500, times: 9 });
  updateConverterPreferences({ firstCoinId: 443 });
  await open({ showHeader: true });
  const retry = await screen.findByRole('button', { name: /قیمت‌ها دریافت نشد/ });
  await act(() => switchBackend('reset'));
  await fireEvent.press(retry);
  await screen.findByLabelText('NEWCOI واحد');
  expect(screen.queryByRole('button', { name: /قیمت‌ها دریافت نشد/ })).toBeNull();
});
