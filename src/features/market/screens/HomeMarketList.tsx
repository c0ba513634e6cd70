export const HomeMarketList = () => null; // PLACEHOLDER
