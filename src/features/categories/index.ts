export { apiGetCategories } from './api';
export { HomeCategories } from './components/HomeCategories';
export { getCategoriesInfiniteQueryOptions, persistCategoriesFirstPage, readCategoriesSnapshot } from './queries';
