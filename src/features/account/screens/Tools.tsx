export const Tools = () => null; // PLACEHOLDER
