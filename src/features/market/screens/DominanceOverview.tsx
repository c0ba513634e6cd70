export const DominanceOverview = () => null; // PLACEHOLDER
