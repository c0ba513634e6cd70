import { loadWhenOpened } from '@/ui/navigation/loadWhenOpened';
import { page, type Screens, type Tabs } from '@/ui/navigation/screens';

export const screens: Screens = {
  News: page(() => import('./screens/News'), 'News'),
  BreakingDetail: page(() => import('./screens/BreakingDetail'), 'BreakingDetail'),
  BlogDetail: page(() => import('./screens/BlogDetail'), 'BlogDetail'),
};

export const tabs: Tabs = { Watcher: loadWhenOpened(() => import('./screens/Watcher'), 'Watcher') };
