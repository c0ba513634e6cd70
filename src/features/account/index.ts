export type { ProfileModel } from './profile/models';
export { useIgnoreUserMutation } from './profile/mutations';
export { getUserProfileQueryOptions, useProfileData, useUserProfile } from './profile/queries';

// PLACEHOLDER
export const UnlockModal = (_props: { onUnlock: (isUnlocked: boolean) => void }) => null;
export const CustomSlideMenu = (_props: object) => null;
export const useRegisterFcmTokenMutation = () => ({ mutateAsync: async (_token: { token: string }) => ({}) });
