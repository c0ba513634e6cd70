import { page, type Screens, type Tabs } from '@/ui/navigation/screens';

import * as features from './features';

const own: Screens = {
  WebView: page(() => import('@/ui/html/WebPageScreen'), 'CustomWebView'),
  Develop: page(() => import('./develop/Develop'), 'Develop'),
};

const parts: { screens?: Screens; tabs?: Tabs }[] = Object.values(features);

/** Every page of the main stack, by the name of its route. */
export const screens: Screens = Object.assign(own, ...parts.map((feature) => feature.screens));
export const tabs: Tabs = Object.assign({}, ...parts.map((feature) => feature.tabs));
