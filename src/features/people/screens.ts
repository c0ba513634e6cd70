import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  PublicProfile: page(() => import('./screens/PublicProfile'), 'PublicProfile'),
  Leaderboard: page(() => import('./screens/Leaderboard'), 'Leaderboard'),
};
