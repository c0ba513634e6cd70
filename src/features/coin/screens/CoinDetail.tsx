export const CoinDetail = () => null; // PLACEHOLDER
