import { page, type Screens, type Tabs } from '@/ui/navigation/screens';

const search = page(() => import('./screens/Search'), 'Search');

export const screens: Screens = { Search: search };
export const tabs: Tabs = { Search: search.component };
