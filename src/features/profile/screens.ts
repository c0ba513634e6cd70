/*
 * Maps three route names to pages, each loading its module by dynamic import and naming an export.
 */
import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  EditProfile: page(() => import('./screens/EditProfile'), 'EditProfile'),
  ChangePassword: page(() => import('./screens/ChangePassword'), 'ChangePassword'),
  PhoneEmail: page(() => import('./screens/PhoneEmail'), 'PhoneEmail'),
};
