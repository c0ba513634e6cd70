import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  MyWatchList: page(() => import('./screens/MyWatchList'), 'MyWatchList'),
  WatchListCreateEdit: page(() => import('./screens/WatchListCreateEdit'), 'WatchListCreateEdit'),
  PublicWatchList: page(() => import('./screens/PublicWatchList'), 'PublicWatchList'),
  SingleUsersWatchList: page(() => import('./screens/SingleUsersWatchList'), 'SingleUsersWatchList'),
};
