import { NavigationContainer, useIsFocused, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { ThemeProvider } from '@/core/theme/theme';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { useHandedRecord } from '@/data/cache/useHandedRecord';
import { Get } from '@/data/requests/http';
import { changeOwner } from '@/data/session/owner';
import { getUserProfileQueryOptions } from '@/features/profile';
import { TextInput } from '@/ui/inputs/TextInput';
import { navigationRef } from '@/ui/navigation/navigationRef';
import type { Routes } from '@/ui/navigation/routes';

import { OwnedPage, VisitorProvider } from './OwnedPage';

jest.mock('@/data/requests/http');
// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);

const Stack = createNativeStackNavigator<Routes>();

const Form = () => {
  const [text, setText] = useState('');
  return <TextInput testID="field" value={text} onChangeText={setText} />;
};

const RecordPage = () => {
  const { userWatchlist } = useRoute().params as { userWatchlist: { id: number; title: string } };
  return <Text>{useHandedRecord('watchlist', userWatchlist).title}</Text>;
};

const Page = (props: Omit<ComponentProps<typeof OwnedPage>, 'isCovered'>) => (
  <OwnedPage {...props} isCovered={!useIsFocused()} />
);

const tokens = [StorageKeys.ASYNC_ACCESS_TOKEN, StorageKeys.ASYNC_REFRESH_TOKEN];
const change = (write: (key: string) => void) =>
  act(async () => {
    tokens.forEach(write);
    await changeOwner();
  });
const endSignIn = () => change(storage.remove);
const signIn = () => change((key) => void storage.set(key, 'token'));
const tellProfile = (id: number) =>
  act(async () => void queryClient.setQueryData(QUERY_KEYS.user.profile, { data: { user_id: id } }));

const getPages = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const getTexts = () => screen.queryAllByTestId('field').map(({ props }) => props.value as string);
const getHandedRecords = () => queryClient.getQueriesData({ queryKey: ['user', 'handed'] }).filter(([, data]) => data);

beforeEach(async () => {
  // profiles come when the test says so
  jest.mocked(Get).mockReturnValue({ promise: new Promise(() => {}) } as ReturnType<typeof Get>);
  await render(
    <NavigationContainer ref={navigationRef}>
      <VisitorProvider>
        <Stack.Navigator screenLayout={(props) => <Page {...props} />}>
          <Stack.Screen name="BottomTabs" component={Form} />
          <Stack.Screen name="CoinDetail" component={Form} />
          <Stack.Screen name="SingleUsersWatchList" component={RecordPage} />
        </Stack.Navigator>
      </VisitorProvider>
    </NavigationContainer>,
    {
      wrapper: ({ children }) => (
        <QueryClientProvider client={queryClient}>
          <LanguageProvider>
            <ThemeProvider>{children}</ThemeProvider>
          </LanguageProvider>
        </QueryClientProvider>
      ),
    },
  );
});
afterEach(async () => {
  await endSignIn();
  queryClient.clear();
});

it('a page stays for a guest who signs in and for a user who comes back, and begins anew for another one', async () => {
  await act(() => navigationRef.navigate('CoinDetail', { idOrSlug: 1 }));
  await userEvent.type(screen.getByTestId('field'), '70000');
  await signIn();
  expect(getTexts()).toEqual(['70000']);
  await tellProfile(1);
  await endSignIn();
  expect(getTexts()).toEqual(['70000']);

  await signIn();
  expect(getTexts()).toEqual([]);
  await tellProfile(1);
  expect(getTexts()).toEqual(['70000']);

  await endSignIn();
  await signIn();
  await tellProfile(2);
  expect(getPages()).toEqual(['BottomTabs', 'CoinDetail']);
  expect(getTexts()).toEqual(['']);
});

it('nobody waits for a lost profile where nothing is typed, nor on the tabs', async () => {
  await signIn();
  await tellProfile(1);
  await userEvent.type(screen.getByTestId('field'), '5');
  await act(() => navigationRef.navigate('CoinDetail', { idOrSlug: 1 }));
  await userEvent.type(screen.getByTestId('field'), '70000');
  await endSignIn();
  await signIn();
  const options = getUserProfileQueryOptions();
  const lost = { ...options, queryFn: () => Promise.reject(new Error('Lost')) };
  await act(async () => {
    await queryClient.cancelQueries(options);
    await queryClient.fetchQuery(lost).catch(() => {});
  });
  expect(getTexts()).toEqual([]);
  await act(() => navigationRef.goBack());
  await waitFor(() => expect(getTexts()).toEqual(['']));
});

it('a page with a record of the former user closes, and the next one’s cache never holds it', async () => {
  await signIn();
  await tellProfile(1);
  const userWatchlist = { id: 5, title: 'Of Sara' };
  await act(() => navigationRef.navigate('SingleUsersWatchList', { userWatchlist }));
  expect(getHandedRecords()).toHaveLength(1);
  await endSignIn();
  await signIn();
  expect(screen.queryByText('Of Sara')).toBeNull();
  expect(getHandedRecords()).toEqual([]);
  await tellProfile(2);
  expect(getPages()).toEqual(['BottomTabs']);
  expect(getHandedRecords()).toEqual([]);
});
