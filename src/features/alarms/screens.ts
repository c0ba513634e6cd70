import { loadWhenOpened } from '@/ui/navigation/loadWhenOpened';
import { page, type Screens, type Tabs } from '@/ui/navigation/screens';

export const screens: Screens = {
  PriceAlarms: page(() => import('./screens/PriceAlarms'), 'PriceAlarms'),
  AddAlarms: page(() => import('./screens/AddAlarms'), 'AddAlarms'),
};

export const tabs: Tabs = { PriceAlarms: loadWhenOpened(() => import('./screens/PriceAlarms'), 'PriceAlarms') };
