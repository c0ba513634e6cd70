import { page, type Screens, type Tabs } from '@/ui/navigation/screens';

const hub = page(() => import('./screens/Hub'), 'Hub');

export const screens: Screens = {
  Hub: hub,
  CreateTopic: page(() => import('./screens/CreateTopic'), 'CreateTopic'),
  TopicsList: page(() => import('./screens/TopicsList'), 'TopicsList'),
};
export const tabs: Tabs = { Hub: hub.component };
