import { type ComponentType, lazy } from 'react';

import type { MissingRoute } from '@/ui/navigation/missingRoutes';
import type { Routes } from '@/ui/navigation/routes';

/** A screen's code is loaded when the screen is first opened. */
const screen = <Name extends string>(load: () => Promise<Record<Name, ComponentType>>, name: Name) =>
  lazy(async () => ({ default: (await load())[name] }));

/** Which screen each route shows. The pages that are still to be built stand in ui/navigation/missingRoutes.ts. */
export const routeTable: Record<Exclude<keyof Routes, MissingRoute | 'Splash' | 'BottomTabs'>, ComponentType> = {
  ChooseLanguage: screen(() => import('@/features/loyalty/screens/ChooseLanguage'), 'ChooseLanguage'),
  Intro: screen(() => import('@/features/loyalty/screens/Intro'), 'Intro'),
  WebView: screen(() => import('@/ui/WebPageScreen'), 'CustomWebView'),
  CoinDetail: screen(() => import('@/features/coin/screens/CoinDetail'), 'CoinDetail'),
  CoinPairsList: screen(() => import('@/features/coin/screens/CoinPairsList'), 'CoinPairsList'),
  HomeCategoriesList: screen(() => import('@/features/market/screens/HomeCategoriesList'), 'HomeCategoriesList'),
  HomeMarketList: screen(() => import('@/features/market/screens/HomeMarketList'), 'HomeMarketList'),
  MarketListFilters: screen(() => import('@/features/market/screens/MarketListFilters'), 'MarketListFilters'),
  Calculator: screen(() => import('@/features/coin/screens/Calculator'), 'Calculator'),
  ChooseCoins: screen(() => import('@/features/market/screens/ChooseCoins'), 'ChooseCoins'),
  EditProfile: screen(() => import('@/features/account/screens/EditProfile'), 'EditProfile'),
  SelectList: screen(() => import('@/features/hub/screens/SelectList'), 'SelectList'),
  ChangePassword: screen(() => import('@/features/account/screens/ChangePassword'), 'ChangePassword'),
  DominanceDetail: screen(() => import('@/features/market/screens/DominanceOverview'), 'DominanceOverview'),
  Lock: screen(() => import('@/features/account/screens/Lock'), 'Lock'),
  Pincode: screen(() => import('@/features/account/screens/Pincode'), 'Pincode'),
  PhoneEmail: screen(() => import('@/features/account/screens/PhoneEmail'), 'PhoneEmail'),
  Resource: screen(() => import('@/features/account/screens/Resource'), 'Resource'),
  Invite: screen(() => import('@/features/account/screens/Invite'), 'Invite'),
  Tools: screen(() => import('@/features/account/screens/Tools'), 'Tools'),
  About: screen(() => import('@/features/account/screens/About'), 'About'),
  Terms: screen(() => import('@/features/account/screens/Terms'), 'Terms'),
  TredingView: screen(() => import('@/features/charts/screens/TredingView'), 'TredingView'),
  Develop: screen(() => import('./develop/Develop'), 'Develop'),
  Notification: screen(() => import('@/features/account/screens/Notifications'), 'Notifications'),
  NotificationSettings: screen(() => import('@/features/account/screens/Notifications'), 'Notifications'),
  Login: screen(() => import('@/features/account/screens/Login'), 'Login'),
  OTP: screen(() => import('@/features/account/screens/OTP'), 'OTP'),
  CategoriesDetail: screen(() => import('@/features/market/screens/CategoriesDetail'), 'CategoriesDetail'),
  DominanceAllCoins: screen(() => import('@/features/market/screens/DominanceAllCoins'), 'DominanceAllCoins'),
};
