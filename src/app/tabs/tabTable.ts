import { type ComponentType, lazy } from 'react';

import type { MissingTab } from '@/ui/navigation/missingRoutes';
import type { TabRoutes } from '@/ui/navigation/routes';

type BuiltTab = Exclude<keyof TabRoutes, MissingTab>;

/** The tabs in the order in which they stand in the bar. */
const tabSets = {
  fa: ['Home', 'Portfolio', 'Search', 'Watcher', 'Hub'],
  en: ['Home', 'Portfolio', 'Search', 'PriceAlarms', 'Calculator'],
} as const satisfies Record<string, (keyof TabRoutes)[]>;

const screens: Record<BuiltTab, ComponentType> = {
  Home: lazy(async () => ({ default: (await import('@/features/market/screens/Home')).Home })),
  Calculator: lazy(async () => ({ default: (await import('@/features/coin/screens/Calculator')).Calculator })),
};

const isBuilt = (name: keyof TabRoutes): name is BuiltTab => name in screens;

export const getTabs = (language: 'fa' | 'en') =>
  tabSets[language].filter(isBuilt).map((name) => ({ name, component: screens[name] }));
