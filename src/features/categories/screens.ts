/*
 * Registers the two category routes, each with a dynamic import of its screen's module.
 */
import { page, type Screens } from '@/ui/navigation/screens';

export const screens: Screens = {
  CategoriesDetail: page(() => import('./screens/CategoriesDetail'), 'CategoriesDetail'),
  HomeCategoriesList: page(() => import('./screens/HomeCategoriesList'), 'HomeCategoriesList', { turns: true }),
};
