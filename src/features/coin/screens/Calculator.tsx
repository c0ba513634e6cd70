export const Calculator = () => null; // PLACEHOLDER
