/*
 * Gives each tab route its icon, icon size and label; the record is keyed by TabRoutes, so a new
 * route without a look does not compile.
 */
import type { TranslationTable } from '@/core/language/en';
import type { Icon } from '@/ui/icons/icon';
import { Icons } from '@/ui/icons/Icons';
import type { TabRoutes } from '@/ui/navigation/routes';

/**
 * The label is a function of the texts, so it follows the language at render time.
 */
type TabLook = { icon: Icon; size: number; getLabel: (texts: TranslationTable) => string };

/** How the tabs look in the bar. */
const tabLooks: Record<keyof TabRoutes, TabLook> = {
  Home: { icon: Icons.Tab1, size: 23, getLabel: (texts) => texts.tab1 },
  Portfolio: { icon: Icons.Tab2, size: 23, getLabel: (texts) => texts.tab2 },
  Search: { icon: Icons.Tab3, size: 24, getLabel: (texts) => texts.tab3 },
  Watcher: { icon: Icons.Tab4, size: 23, getLabel: (texts) => texts.tab4 },
  Hub: { icon: Icons.Tab5, size: 23, getLabel: (texts) => texts.tab5 },
  PriceAlarms: { icon: Icons.Bell, size: 22, getLabel: () => 'Alerts' },
  Calculator: { icon: Icons.Calculator, size: 22, getLabel: () => 'Convert' },
};

/**
 * The cast accepts any string, so the caller must pass the name of a tab route.
 */
export const getTabLook = (route: string) => tabLooks[route as keyof TabRoutes];
