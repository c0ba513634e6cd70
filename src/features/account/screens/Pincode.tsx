export const Pincode = () => null; // PLACEHOLDER
