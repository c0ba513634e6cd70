import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = { Comments: page(() => import('./screens/Comments'), 'Comments') };
