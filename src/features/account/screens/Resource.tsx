export const Resource = () => null; // PLACEHOLDER
