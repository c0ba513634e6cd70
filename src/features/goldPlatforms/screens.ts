import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  HomeGoldPlatformsList: page(() => import('./screens/HomeGoldPlatformsList'), 'HomeGoldPlatformsList'),
};
