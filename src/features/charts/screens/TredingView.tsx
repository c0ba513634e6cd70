export const TredingView = () => null; // PLACEHOLDER
