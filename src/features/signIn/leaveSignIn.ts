import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';

import { endFirstRun } from '@/features/firstRun';
import type { Routes } from '@/ui/navigation/routes';

type Page = { name: string; params?: object };

const signInPages = new Set(['Login', 'OTP']);
const firstRunPages = new Set(['Splash', 'ChooseLanguage', 'Intro']);

const firstCoins: Routes['ChooseCoins'] = { coins: [], multiSelected: true, hideFiat: true };

/**
 * The pages that stay: those from which somebody came to sign in, above the tab host, and whatever has been opened since. A
 * new user also chooses coins for the first watchlist, in the place of the sign-in.
 */
export const getPagesAfterSignIn = (pages: Page[], isNewUser: boolean): Page[] => {
  const signIn = pages.findLastIndex(({ name }) => signInPages.has(name));
  const rest = pages
    .map((page, index) => (isNewUser && index === signIn ? { name: 'ChooseCoins', params: firstCoins } : page))
    .filter(({ name }) => !signInPages.has(name) && !firstRunPages.has(name));
  return rest.some(({ name }) => name === 'BottomTabs') ? rest : [{ name: 'BottomTabs' }, ...rest];
};

type Dispatcher = { dispatch: (decide: (state: NavigationState) => NavigationAction) => void };

export const leaveSignIn = (navigation: Dispatcher, isNewUser = false) => {
  endFirstRun();
  navigation.dispatch((state) => {
    const routes = getPagesAfterSignIn(state.routes, isNewUser);
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
};
