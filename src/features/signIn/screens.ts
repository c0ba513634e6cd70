/*
 * Ties the sign-in route names to screens loaded by dynamic import.
 */
import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  Login: page(() => import('./screens/Login'), 'Login'),
  OTP: page(() => import('./screens/OTP'), 'OTP'),
};
