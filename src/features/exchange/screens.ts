import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  ExchangeDetail: page(() => import('./screens/ExchangeDetail'), 'ExchangeDetail'),
  HomeExchangesList: page(() => import('./screens/HomeExchangesList'), 'HomeExchangesList', { turns: true }),
};
