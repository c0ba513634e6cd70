import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import { navigationRef } from './navigationRef';
import type { Routes } from './routes';
import { useLeaveWhenDone } from './useLeaveWhenDone';

let finish = () => {};
let delay = 0;

const Tabs = () => <Text>the tabs</Text>;
const Coin = () => <Text>a coin</Text>;
const Form = () => {
  const navigation = useNavigation();
  const [isDone, setDone] = useState(false);
  useEffect(() => {
    finish = () => setDone(true);
  }, []);
  useLeaveWhenDone(isDone, navigation.goBack, delay);
  return <Text>the form</Text>;
};

const Stack = createNativeStackNavigator<Routes>();

const open = async () => {
  await render(
    <NavigationContainer
      ref={navigationRef}
      initialState={{ index: 1, routes: [{ name: 'BottomTabs' }, { name: 'AddAlarms' }] }}
    >
      <Stack.Navigator>
        <Stack.Screen name="BottomTabs" component={Tabs} />
        <Stack.Screen name="AddAlarms" component={Form} />
        <Stack.Screen name="CoinDetail" component={Coin} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
};

const coin = () => navigationRef.navigate('CoinDetail', { idOrSlug: 'bitcoin' });
const back = () => navigationRef.goBack();
const wait = () => jest.advanceTimersByTime(1000);
const getPages = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

test.each([
  ['in front', 0, [() => finish()], ['BottomTabs']],
  ['while another page lies above it', 0, [coin, () => finish()], ['BottomTabs', 'AddAlarms', 'CoinDetail']],
  ['… until that one closes', 0, [coin, () => finish(), back], ['BottomTabs']],
  ['after it was closed', 0, [back, coin, () => finish()], ['BottomTabs', 'CoinDetail']],
  ['to be read', 1000, [() => finish()], ['BottomTabs', 'AddAlarms']],
  ['… and it was', 1000, [() => finish(), wait], ['BottomTabs']],
  ['… out of sight', 1000, [coin, () => finish(), wait, back], ['BottomTabs', 'AddAlarms']],
  ['… and covered before that', 1000, [() => finish(), coin, wait], ['BottomTabs', 'AddAlarms', 'CoinDetail']],
])('a page that is done %s', async (_case, milliseconds, steps, pages) => {
  delay = milliseconds;
  await open();
  for (const step of steps) await act(async () => step());
  expect(getPages()).toEqual(pages);
  await screen.unmount();
});
