import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  HomeExchangesList: page(() => import('./screens/HomeExchangesList'), 'HomeExchangesList'),
};
