export const DominanceAllCoins = () => null; // PLACEHOLDER
