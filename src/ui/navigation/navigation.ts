import { CommonActions, type NavigationAction, type NavigationState, StackActions } from '@react-navigation/native';
import { Keyboard } from 'react-native';

import { holdsTypedText } from '../inputs/typedText';
import { closeOpenLayers } from '../layout/openLayers';
import { navigationRef } from './navigationRef';
import type { Routes } from './routes';
import { showsTheSame } from './showsTheSame';

export { navigationRef };

const OUTSIDE = 'from-outside-';
let opened = 0;

/** Whether the page was opened by `navigate` below: whatever the user did before lies under it. */
export const isFromOutside = ({ key }: { key: string }) => key.startsWith(OUTSIDE);

/**
 * For whatever comes from outside the pages: links, notifications, the widget. The page opens above all others, unless
 * it is in front already. A link to a tab closes the pages above the tabs, unless somebody is writing there. Before the
 * container is mounted the call is dropped.
 */
export const navigate = <Name extends keyof Routes>(name: Name, params?: Routes[Name]) => {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!state?.routeNames.includes(name)) return;
  const { routes } = state;
  const isTab = name === 'BottomTabs';
  if (isTab && routes.some((route) => route.name !== name && holdsTypedText(route.key))) return;

  Keyboard.dismiss();
  closeOpenLayers();
  const front = routes.at(-1);
  if (isTab) navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
  else if (front?.name !== name || !showsTheSame(front.params, params)) {
    opened += 1;
    const page = { key: `${OUTSIDE}${opened}`, name, params };
    navigationRef.dispatch({
      ...CommonActions.reset({ ...state, routes: [...routes, page], index: routes.length }),
      target: state.key,
    });
  }
};

type Dispatcher = { dispatch: (decide: (state: NavigationState) => NavigationAction) => void };

/** Ends on the one tab host, whatever led there: back to the one in the stack, else with nothing but it. */
export const navigateToBottomTab = (navigation: Dispatcher) =>
  navigation.dispatch(({ routes }) =>
    routes.some(({ name }) => name === 'BottomTabs')
      ? StackActions.popTo('BottomTabs')
      : CommonActions.reset({ index: 0, routes: [{ name: 'BottomTabs' }] }),
  );
