import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  Lock: page(() => import('./screens/Lock'), 'Lock'),
  Pincode: page(() => import('./screens/Pincode'), 'Pincode'),
};
