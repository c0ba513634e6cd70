import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  TredingView: page(() => import('./screens/TredingView'), 'TredingView'),
};
