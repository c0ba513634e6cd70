import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  CustomerLoyalty: page(() => import('./screens/CustomerLoyalty'), 'CustomerLoyalty'),
  RewardDetail: page(() => import('./screens/RewardDetail'), 'RewardDetail'),
};
