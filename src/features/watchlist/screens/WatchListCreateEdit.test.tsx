import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';
import { queryClient } from '@/data/cache/queryClient';
import { configureRequestQueue } from '@/data/requests/queue';
import { startBackend, stopBackend, switchBackend } from '@/data/testing/localBackend';
import { signIn } from '@/data/testing/signIn';
import type { Routes } from '@/ui/navigation/routes';

import { apiGetWatchlistCollection } from '../api';
import { WatchListCreateEdit } from './WatchListCreateEdit';

jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);
const mockToast = jest.fn();
jest.mock('@/ui/toast/toast', () => ({ useToast: () => mockToast }));

beforeAll(async () => {
  configureRequestQueue({ maxConcurrentRequests: 50, delayBetweenRequests: 0, rateLimitEnabled: false });
  await startBackend();
  await signIn();
  // the navigation library warns of functions in parameters
  jest.spyOn(console, 'warn').mockImplementation();
});
afterAll(stopBackend);
afterEach(() => queryClient.clear());

const Stack = createNativeStackNavigator<Routes>();
const Home = () => <Text>home</Text>;
const Lists = () => <Text>the lists</Text>;

const open = async () => {
  const callbackWatchlist = jest.fn();
  const routes = [
    { name: 'BottomTabs' },
    { name: 'MyWatchList' },
    { name: 'WatchListCreateEdit', params: { callbackWatchlist } },
  ];
  await render(
    <QueryClientProvider client={queryClient}>
      <LanguageProvider>
        <ThemeProvider>
          <NavigationContainer initialState={{ index: 2, routes }}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="BottomTabs" component={Home} />
              <Stack.Screen name="MyWatchList" component={Lists} />
              <Stack.Screen name="WatchListCreateEdit" component={WatchListCreateEdit} />
            </Stack.Navigator>
          </NavigationContainer>
        </ThemeProvider>
      </LanguageProvider>
    </QueryClientProvider>,
  );
  return callbackWatchlist;
};

const save = async () => userEvent.press(screen.getByRole('button', { name: 'ذخیره تغییرات' }));
const slowly = () => switchBackend('answers', { method: 'POST', path: '/app/api/v1/watchlist', delay: 300 });
const countLists = async () => (await apiGetWatchlistCollection({ page: 1, isPublic: false })).data.length;

test('two presses make one list', async () => {
  const callbackWatchlist = await open();
  await userEvent.type(screen.getByLabelText('نام لیست'), 'Coins');
  await slowly();
  await save();
  await save();
  await waitFor(() => expect(screen.getByText('the lists')).toBeTruthy());
  expect(callbackWatchlist.mock.calls).toEqual([['create', expect.anything()]]);
  expect(await countLists()).toBe(1);
});

test('who leaves while the list is being made stays where they went, and is told that it is there', async () => {
  const callbackWatchlist = await open();
  await userEvent.type(screen.getByLabelText('نام لیست'), 'More coins');
  await slowly();
  await save();
  await userEvent.press(screen.getByRole('button', { name: 'بازگشت' }));
  await waitFor(() => expect(callbackWatchlist).toHaveBeenCalledWith('create', expect.anything()));
  expect(screen.getByText('the lists')).toBeTruthy();
  await waitFor(() =>
    expect(mockToast.mock.calls).toEqual([[{ type: 'success', message: 'لیست تحت‌نظر «More coins» ذخیره شد' }]]),
  );
});
