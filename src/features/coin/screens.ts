import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  CoinDetail: page(() => import('./screens/CoinDetail'), 'CoinDetail'),
  CoinPairsList: page(() => import('./screens/CoinPairsList'), 'CoinPairsList', { turns: true }),
};
