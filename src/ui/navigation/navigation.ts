import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';

import type { Routes } from './routes';

export const navigationRef = createNavigationContainerRef<Routes>();

/** For code without a navigation object of its own. Before the container is mounted the call is dropped. */
export const navigate = <Name extends keyof Routes>(name: Name, params?: Routes[Name]) => {
  if (!navigationRef.isReady() || !navigationRef.getRootState()?.routeNames.includes(name)) return;
  navigationRef.dispatch(CommonActions.navigate(name, params));
};

type Dispatcher = { dispatch: (decide: (state: NavigationState) => NavigationAction) => void };

/** Ends on the one tab host, whatever led there: back to the one in the stack, else with nothing but it. */
export const navigateToBottomTab = (navigation: Dispatcher) =>
  navigation.dispatch(({ routes }) =>
    routes.some(({ name }) => name === 'BottomTabs')
      ? StackActions.popTo('BottomTabs')
      : CommonActions.reset({ index: 0, routes: [{ name: 'BottomTabs' }] }),
  );
