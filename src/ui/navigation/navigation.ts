import { CommonActions, type NavigationAction, type NavigationState, StackActions } from '@react-navigation/native';
import { Keyboard } from 'react-native';

import { holdsTypedText } from '../inputs/typedText';
import { closeOpenLayers } from '../layout/openLayers';
import { navigationRef } from './navigationRef';
import type { Routes } from './routes';
import { showsTheSame } from './showsTheSame';

const OUTSIDE = 'from-outside-';
let opened = 0;

/** Whether the page was opened by `navigate` below: whatever the user did before lies under it. */
export const isFromOutside = ({ key }: { key: string }) => key.startsWith(OUTSIDE);

const openAbove = (name: string, params?: object) => {
  const state = navigationRef.getRootState();
  const front = state?.routes.at(-1);
  if (!state || (front?.name === name && showsTheSame(front.params, params))) return;
  opened += 1;
  const routes = [...state.routes, { key: `${OUTSIDE}${opened}`, name, params }];
  const reset = CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  navigationRef.dispatch({ ...reset, target: state.key });
};

/**
 * For whatever comes from outside the pages: links, notifications, the widget. The page opens above all others, unless
 * it is in front already. A link to a tab closes the pages above the tabs, unless somebody is writing there. Before the
 * container is mounted the call is dropped.
 */
export const navigate = <Name extends keyof Routes>(name: Name, params?: Routes[Name]) => {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!state?.routeNames.includes(name)) return;
  const isTab = name === 'BottomTabs';
  if (isTab && state.routes.some((page) => page.name !== name && holdsTypedText(page.key))) return;

  Keyboard.dismiss();
  closeOpenLayers();
  if (isTab) navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
  else openAbove(name, params);
};

type Dispatcher = { dispatch: (decide: (state: NavigationState) => NavigationAction) => void };

/** Ends on the one tab host, whatever led there: back to the one in the stack, else with nothing but it. */
export const navigateToBottomTab = (navigation: Dispatcher) =>
  navigation.dispatch(({ routes }) =>
    routes.some(({ name }) => name === 'BottomTabs')
      ? StackActions.popTo('BottomTabs')
      : CommonActions.reset({ index: 0, routes: [{ name: 'BottomTabs' }] }),
  );
