import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  GoldPlatformDetail: page(() => import('./screens/GoldPlatformDetail'), 'GoldPlatformDetail'),
  HomeGoldPlatformsList: page(() => import('./screens/HomeGoldPlatformsList'), 'HomeGoldPlatformsList', {
    turns: true,
  }),
};
