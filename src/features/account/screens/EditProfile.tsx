export const EditProfile = () => null; // PLACEHOLDER
