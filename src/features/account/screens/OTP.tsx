export const OTP = () => null; // PLACEHOLDER
