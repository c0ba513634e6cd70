export const MarketListFilters = () => null; // PLACEHOLDER
