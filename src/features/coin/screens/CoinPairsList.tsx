export const CoinPairsList = () => null; // PLACEHOLDER
