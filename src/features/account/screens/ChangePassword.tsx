export const ChangePassword = () => null; // PLACEHOLDER
