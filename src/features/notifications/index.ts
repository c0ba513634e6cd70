export { useRegisterFcmTokenMutation, useUnreadNotifications } from './queries';
