import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  TrendsDetail: page(() => import('./screens/TrendsDetail'), 'TrendsDetail'),
};
