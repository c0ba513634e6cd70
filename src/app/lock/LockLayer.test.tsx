/*
 * Mounts a real stack navigator with the lock over it and presses a simulated Android back button.
 * While the lock is there it must take the press, even after a page has opened beneath it; once it
 * is gone, the same press must reach the navigator. The mocked BackHandler puts its listeners in
 * one shared list, so the order of registration decides who hears a press.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { navigate } from '@/ui/navigation/navigation';
import { navigationRef } from '@/ui/navigation/navigationRef';

import { LockLayer } from './LockLayer';

jest.mock('@/features/lock', () => ({ UnlockModal: () => null }));

const Stack = createNativeStackNavigator();
const Page = () => null;

/** As Android does it: who has asked last hears the button first, until somebody takes the press. */
const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
  listeners.push(listener);
  return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
});
/**
 * `some` stops at the first listener that returns true; the reversed copy stays intact when a
 * listener removes itself meanwhile.
 */
const pressBack = () => act(() => void listeners.toReversed().some((listener) => listener({} as never)));

const Pages = ({ locked }: { locked: boolean }) => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator>
      <Stack.Screen name="BottomTabs" component={Page} />
      <Stack.Screen name="Login" component={Page} />
    </Stack.Navigator>
    {locked && <LockLayer onUnlock={() => {}} />}
  </NavigationContainer>
);
it('keeps the back button from the pages under the lock', async () => {
  const { rerender } = await render(<Pages locked />);
  // The page opens after the lock has registered, so the lock must move ahead again on the state
  // change.
  await act(() => navigate('Login'));
  await pressBack();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Login');

  await rerender(<Pages locked={false} />);
  await pressBack();
  expect(navigationRef.getCurrentRoute()?.name).toBe('BottomTabs');
});
