export const Terms = () => null; // PLACEHOLDER
