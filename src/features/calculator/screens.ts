import { loadWhenOpened } from '@/ui/navigation/loadWhenOpened';
import { page, type Screens, type Tabs } from '@/ui/navigation/screens';

export const screens: Screens = { Calculator: page(() => import('./screens/Calculator'), 'Calculator') };

export const tabs: Tabs = { Calculator: loadWhenOpened(() => import('./screens/Calculator'), 'Calculator') };
