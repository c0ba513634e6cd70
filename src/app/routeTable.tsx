import type { ComponentType } from 'react';

import { loadWhenOpened } from '@/ui/navigation/loadWhenOpened';
import type { MissingRoute } from '@/ui/navigation/missingRoutes';
import type { Routes } from '@/ui/navigation/routes';

/** Which screen each route shows. The pages that are still to be built stand in ui/navigation/missingRoutes.ts. */
export const routeTable: Record<Exclude<keyof Routes, MissingRoute | 'Splash' | 'BottomTabs'>, ComponentType> = {
  ChooseLanguage: loadWhenOpened(() => import('@/features/firstRun/screens/ChooseLanguage'), 'ChooseLanguage'),
  Intro: loadWhenOpened(() => import('@/features/firstRun/screens/Intro'), 'Intro'),
  WebView: loadWhenOpened(() => import('@/ui/WebPageScreen'), 'CustomWebView'),
  CoinDetail: loadWhenOpened(() => import('@/features/coin/screens/CoinDetail'), 'CoinDetail'),
  CoinPairsList: loadWhenOpened(() => import('@/features/coin/screens/CoinPairsList'), 'CoinPairsList'),
  HomeCategoriesList: loadWhenOpened(
    () => import('@/features/market/screens/HomeCategoriesList'),
    'HomeCategoriesList',
  ),
  HomeMarketList: loadWhenOpened(() => import('@/features/market/screens/HomeMarketList'), 'HomeMarketList'),
  MarketListFilters: loadWhenOpened(() => import('@/features/market/screens/MarketListFilters'), 'MarketListFilters'),
  Calculator: loadWhenOpened(() => import('@/features/coin/screens/Calculator'), 'Calculator'),
  ChooseCoins: loadWhenOpened(() => import('@/features/market/screens/ChooseCoins'), 'ChooseCoins'),
  EditProfile: loadWhenOpened(() => import('@/features/account/screens/EditProfile'), 'EditProfile'),
  SelectList: loadWhenOpened(() => import('@/features/hub/screens/SelectList'), 'SelectList'),
  ChangePassword: loadWhenOpened(() => import('@/features/account/screens/ChangePassword'), 'ChangePassword'),
  DominanceDetail: loadWhenOpened(() => import('@/features/market/screens/DominanceOverview'), 'DominanceOverview'),
  Lock: loadWhenOpened(() => import('@/features/account/screens/Lock'), 'Lock'),
  Pincode: loadWhenOpened(() => import('@/features/account/screens/Pincode'), 'Pincode'),
  PhoneEmail: loadWhenOpened(() => import('@/features/account/screens/PhoneEmail'), 'PhoneEmail'),
  Resource: loadWhenOpened(() => import('@/features/account/screens/Resource'), 'Resource'),
  Invite: loadWhenOpened(() => import('@/features/account/screens/Invite'), 'Invite'),
  Tools: loadWhenOpened(() => import('@/features/account/screens/Tools'), 'Tools'),
  About: loadWhenOpened(() => import('@/features/account/screens/About'), 'About'),
  Terms: loadWhenOpened(() => import('@/features/account/screens/Terms'), 'Terms'),
  TredingView: loadWhenOpened(() => import('@/features/charts/screens/TredingView'), 'TredingView'),
  Develop: loadWhenOpened(() => import('./develop/Develop'), 'Develop'),
  Notification: loadWhenOpened(() => import('@/features/account/screens/Notifications'), 'Notifications'),
  NotificationSettings: loadWhenOpened(() => import('@/features/account/screens/Notifications'), 'Notifications'),
  Login: loadWhenOpened(() => import('@/features/account/screens/Login'), 'Login'),
  OTP: loadWhenOpened(() => import('@/features/account/screens/OTP'), 'OTP'),
  CategoriesDetail: loadWhenOpened(() => import('@/features/market/screens/CategoriesDetail'), 'CategoriesDetail'),
  DominanceAllCoins: loadWhenOpened(() => import('@/features/market/screens/DominanceAllCoins'), 'DominanceAllCoins'),
};
