export const Lock = () => null; // PLACEHOLDER
