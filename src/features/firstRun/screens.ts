/*
 * Maps two screen names to dynamic imports of the modules behind them.
 */
import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  ChooseLanguage: page(() => import('./screens/ChooseLanguage'), 'ChooseLanguage'),
  Intro: page(() => import('./screens/Intro'), 'Intro'),
};
