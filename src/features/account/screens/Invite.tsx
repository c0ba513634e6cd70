export const Invite = () => null; // PLACEHOLDER
