import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  Notification: page(() => import('./screens/Notifications'), 'Notifications'),
  NotificationSettings: page(() => import('./screens/Notifications'), 'Notifications'),
};
