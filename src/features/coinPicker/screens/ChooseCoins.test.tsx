import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';
import { queryClient } from '@/data/cache/queryClient';
import { Get } from '@/data/requests/http';
import { configureRequestQueue } from '@/data/requests/queue';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { signIn } from '@/data/testing/signIn';
import type { Routes } from '@/ui/navigation/routes';

import { ChooseCoins } from './ChooseCoins';

const mockToast = jest.fn();
jest.mock('@/ui/toast/toast', () => ({ useToast: () => mockToast }));
jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

beforeAll(async () => {
  configureRequestQueue({ maxConcurrentRequests: 50, delayBetweenRequests: 0, rateLimitEnabled: false });
  await startBackend();
});
afterAll(stopBackend);
afterEach(() => {
  queryClient.clear();
  mockToast.mockClear();
});

const Stack = createNativeStackNavigator<Routes>();
const Tabs = () => <Text>the tabs</Text>;
const Category = () => <Text>the category</Text>;

const open = (params: Routes['ChooseCoins'], opener: keyof Routes = 'BottomTabs') =>
  render(
    <QueryClientProvider client={queryClient}>
      <LanguageProvider>
        <ThemeProvider>
          <NavigationContainer
            initialState={{
              index: 2,
              routes: [{ name: 'BottomTabs' }, { name: opener }, { name: 'ChooseCoins', params }],
            }}
          >
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="BottomTabs" component={Tabs} />
              <Stack.Screen name="CategoriesDetail" component={Category} />
              <Stack.Screen name="ChooseCoins" component={ChooseCoins} />
            </Stack.Navigator>
          </NavigationContainer>
        </ThemeProvider>
      </LanguageProvider>
    </QueryClientProvider>,
  );

const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));

test('after a sign-in the picked coins become the first watchlist, and the page from which it began is there again', async () => {
  await signIn();
  await open({ multiSelected: true, hideFiat: true, coins: [] }, 'CategoriesDetail');
  for (const name of ['Bitcoin', 'Ethereum', 'Tether', 'Ethereum']) await press(name);
  await press('افزودن ارز');
  expect(await screen.findByText('the category')).toBeTruthy();
  const message = 'ارزهای انتخاب‌شده به لیست تحت‌نظر اضافه شد';
  expect(mockToast.mock.calls).toEqual([[{ type: 'success', message }]]);
  const { data } = await Get({ url: '/watchlist', query: { is_default: true } }).promise;
  expect(data).toMatchObject({ coins: [{ name: 'Bitcoin' }, { name: 'Tether' }] });
});

test('nothing picked: nothing is sent, and nobody is told of coins that were added', async () => {
  await open({ multiSelected: true, watchlistSelected: { watchlist_id: 1 } as never }, 'CategoriesDetail');
  await press('افزودن ارز');
  expect(await screen.findByText('the category')).toBeTruthy();
  expect(queryClient.getMutationCache().getAll()).toEqual([]);
  expect(mockToast).not.toHaveBeenCalled();
});

test('who leaves while the coins are being added stays where they went', async () => {
  const path = '/app/api/v1/watchlist/default/add';
  await switchBackend('answers', { method: 'POST', path, delay: 900 });
  await open({ multiSelected: true, hideFiat: true }, 'CategoriesDetail');
  await press('Bitcoin');
  await press('افزودن ارز');
  await press('بازگشت');
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(screen.getByText('the category')).toBeTruthy();
});

test('a single pick goes back to the caller with its slot', async () => {
  // the navigation library warns of functions in parameters
  jest.spyOn(console, 'warn').mockImplementation();
  const callbackData = jest.fn();
  await open({ id: 2, callbackData });
  await userEvent.type(screen.getByLabelText('جستجو در همه دارایی‌ها'), ' ethereum ');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Bitcoin' })).toBeNull());
  await press('Ethereum');
  expect(callbackData).toHaveBeenCalledWith(2, expect.objectContaining({ symbol: 'ETH', kind: 'crypto' }));
  expect(screen.getByText('the tabs')).toBeTruthy();
});
