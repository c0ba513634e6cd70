export const PhoneEmail = () => null; // PLACEHOLDER
