/*
 * Ties two route names to screens whose modules are imported on demand.
 */
import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  Campain: page(() => import('./screens/Campaign'), 'Campaign'),
  BestPriceBuyCoins: page(() => import('./screens/BestPriceBuyCoins'), 'BestPriceBuyCoins'),
};
