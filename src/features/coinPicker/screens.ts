import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  ChooseCoins: page(() => import('./screens/ChooseCoins'), 'ChooseCoins'),
};
