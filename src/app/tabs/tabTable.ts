import type { ComponentType } from 'react';

import { Home } from '@/features/market/screens/Home';
import { loadWhenOpened } from '@/ui/navigation/loadWhenOpened';
import type { MissingTab } from '@/ui/navigation/missingRoutes';
import type { TabRoutes } from '@/ui/navigation/routes';

type BuiltTab = Exclude<keyof TabRoutes, MissingTab>;

/** The tabs in the order in which they stand in the bar. */
const tabSets = {
  fa: ['Home', 'Portfolio', 'Search', 'Watcher', 'Hub'],
  en: ['Home', 'Portfolio', 'Search', 'PriceAlarms', 'Calculator'],
} as const satisfies Record<string, (keyof TabRoutes)[]>;

const screens: Record<BuiltTab, ComponentType> = {
  Home, // nearly every start ends on it
  Calculator: loadWhenOpened(() => import('@/features/coin/screens/Calculator'), 'Calculator'),
};

const isBuilt = (name: keyof TabRoutes): name is BuiltTab => name in screens;

export const getTabs = (language: 'fa' | 'en') =>
  tabSets[language].filter(isBuilt).map((name) => ({ name, component: screens[name] }));
