import { loadWhenOpened } from '@/ui/navigation/loadWhenOpened';
import { page, type Screens, type Tabs } from '@/ui/navigation/screens';

export const screens: Screens = {
  AddTransaction: page(() => import('./screens/AddTransaction'), 'AddTransaction'),
  Transactions: page(() => import('./screens/Transactions'), 'Transactions'),
  PortfoPieSliders: page(() => import('./screens/PortfoPieSliders'), 'PortfoPieSliders'),
};

export const tabs: Tabs = { Portfolio: loadWhenOpened(() => import('./screens/Portfolio'), 'Portfolio') };
