/*
 * Maps the two route names to dynamic imports and the names of their exports.
 */
import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  HomeMarketList: page(() => import('./screens/HomeMarketList'), 'HomeMarketList'),
  MarketListFilters: page(() => import('./screens/MarketListFilters'), 'MarketListFilters'),
};
