import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';

import { endFirstRun } from '@/features/firstRun';
import type { Routes } from '@/ui/navigation/routes';

type Page = { name: string; params?: object };

const signInPages = new Set(['Login', 'OTP']);
const firstRunPages = new Set(['Splash', 'ChooseLanguage', 'Intro']);

const firstCoins: Routes['ChooseCoins'] = { coins: [], multiSelected: true, hideFiat: true };

/**
 * The pages that stay: those from which somebody came to sign in, above the tab host. A new user also chooses coins for
 * the first watchlist.
 */
export const getPagesAfterSignIn = (pages: Page[], isNewUser: boolean): Page[] => {
  const callers = pages.filter(({ name }) => !signInPages.has(name) && !firstRunPages.has(name));
  const rest = callers.some(({ name }) => name === 'BottomTabs') ? callers : [{ name: 'BottomTabs' }, ...callers];
  return isNewUser ? [...rest, { name: 'ChooseCoins', params: firstCoins }] : rest;
};

type Dispatcher = { dispatch: (decide: (state: NavigationState) => NavigationAction) => void };

export const leaveSignIn = (navigation: Dispatcher, isNewUser = false) => {
  endFirstRun();
  navigation.dispatch((state) => {
    const routes = getPagesAfterSignIn(state.routes, isNewUser);
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
};
