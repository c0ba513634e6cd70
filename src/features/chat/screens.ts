/*
 * Maps the screen name Chat to NewChat, imported through a function.
 */
import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = { Chat: page(() => import('./screens/NewChat'), 'NewChat') };
