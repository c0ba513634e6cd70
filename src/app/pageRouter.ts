import type { CommonNavigationAction, NavigationAction, NavigationState, Router } from '@react-navigation/native';

import { isFromOutside } from '@/ui/navigation/navigation';
import { showsTheSame } from '@/ui/navigation/showsTheSame';

type Navigate = Extract<CommonNavigationAction, { type: 'NAVIGATE' }>;

const isNavigate = (action: NavigationAction): action is Navigate => action.type === 'NAVIGATE';

/**
 * `navigate` goes back to a page that is already open; the library would open it a second time. One that is to show
 * something else begins anew. What lies below a page from outside stays as the user has left it.
 */
export const pageRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    if (!isNavigate(action)) return original.getStateForAction(state, action, options);
    const { name, params } = action.payload;
    const goBack = (merge = false) =>
      original.getStateForAction(state, { ...action, payload: { ...action.payload, pop: true, merge } }, options);
    const { routes } = state;
    const isTabs = name === 'BottomTabs';
    // there is only one, and its parameters tell which tab to open
    if (isTabs && routes.some((route) => route.name === name)) return goBack();

    const open = routes.findLastIndex((route) => route.name === name);
    const isOpen = open >= routes.findLastIndex(isFromOutside) && open >= 0;
    if (isOpen && showsTheSame(routes[open]?.params, params)) return goBack(true);
    // the tabs take the place of the first run's pages
    const below = routes.slice(0, isTabs ? 0 : isOpen ? open : undefined);
    return original.getStateForAction(
      { ...state, routes: below, index: below.length - 1 },
      { ...action, type: 'PUSH' },
      options,
    );
  },
});
