import type { TabRoutes } from '@/ui/navigation/routes';

import { tabs } from '../screens';

/** The tabs in the order in which they stand in the bar. */
const tabSets = {
  fa: ['Home', 'Portfolio', 'Search', 'Watcher', 'Hub'],
  en: ['Home', 'Portfolio', 'Search', 'PriceAlarms', 'Calculator'],
} as const satisfies Record<string, (keyof TabRoutes)[]>;

/** Those that exist. */
export const getTabs = (language: 'fa' | 'en') =>
  tabSets[language].flatMap((name) => {
    const component = tabs[name];
    return component ? [{ name, component }] : [];
  });
