// PLACEHOLDER
export const UnlockModal = (_props: { onUnlock: (isUnlocked: boolean) => void }) => null;
export const CustomSlideMenu = (_props: object) => null;
export const useProfileData = () => ({ user_id: 0 });
