import { createNavigationContainerRef, StackActions } from '@react-navigation/native';

import type { Navigation, Routes } from './routes';

export const navigationRef = createNavigationContainerRef<Routes>();

/** For code without a navigation object of its own. Before the container is mounted the call is dropped. */
export const navigate = <Name extends keyof Routes>(name: Name, params?: Routes[Name]) => {
  if (navigationRef.isReady()) navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params, pop: true } });
};

/** Ends on the one tab host: the one in the stack when there is one, else in place of the current route. */
export const navigateToBottomTab = (navigation: Navigation, replace?: boolean) => {
  const inStack = navigation.getState().routes.some((route) => route.name === 'BottomTabs');
  if (inStack || !replace) navigation.dispatch(StackActions.popTo('BottomTabs'));
  else navigation.reset({ index: 0, routes: [{ name: 'BottomTabs' }] });
};
