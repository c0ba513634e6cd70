import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  DominanceDetail: page(() => import('./screens/DominanceOverview'), 'DominanceOverview'),
  DominanceAllCoins: page(() => import('./screens/DominanceAllCoins'), 'DominanceAllCoins'),
};
