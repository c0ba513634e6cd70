/*
 * Registers five settings pages by route name, each loaded through a dynamic import when its
 * loader is called.
 */
import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  Resource: page(() => import('./screens/Resource'), 'Resource'),
  Invite: page(() => import('./screens/Invite'), 'Invite'),
  Tools: page(() => import('./screens/Tools'), 'Tools'),
  About: page(() => import('./screens/About'), 'About'),
  Terms: page(() => import('./screens/Terms'), 'Terms'),
};
