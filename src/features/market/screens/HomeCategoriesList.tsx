export const HomeCategoriesList = () => null; // PLACEHOLDER
