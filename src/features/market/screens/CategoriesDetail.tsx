export const CategoriesDetail = () => null; // PLACEHOLDER
