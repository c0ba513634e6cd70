import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  SelectList: page(() => import('./screens/SelectList'), 'SelectList'),
};
