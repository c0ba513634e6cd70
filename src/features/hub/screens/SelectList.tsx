export const SelectList = () => null; // PLACEHOLDER
