import { page, type Screens, type Tabs } from '@/ui/navigation/screens';

const hub = page(() => import('./screens/Hub'), 'Hub');

export const screens: Screens = { Hub: hub };
export const tabs: Tabs = { Hub: hub.component };
