import { loadWhenOpened } from '@/ui/navigation/loadWhenOpened';
import { page, type Screens, type Tabs } from '@/ui/navigation/screens';

export const screens: Screens = {
  PortfoPieSliders: page(() => import('./screens/PortfoPieSliders'), 'PortfoPieSliders'),
};

export const tabs: Tabs = { Portfolio: loadWhenOpened(() => import('./screens/Portfolio'), 'Portfolio') };
