export const Notifications = () => null; // PLACEHOLDER
