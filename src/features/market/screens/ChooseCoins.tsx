export const ChooseCoins = () => null; // PLACEHOLDER
