export { UnlockModal } from './lock/components/UnlockModal';
export { CustomSlideMenu } from './menu/components/CustomSlideMenu';
export { useRegisterFcmTokenMutation, useUnreadNotifications } from './notifications/queries';
export type { ProfileModel } from './profile/models';
export { useIgnoreUserMutation } from './profile/mutations';
export { getUserProfileQueryOptions, useProfileData, useUserProfile } from './profile/queries';
