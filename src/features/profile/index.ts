export { DangerZone } from './components/DangerZone';
export { toLocalPhone } from './contact';
export type { ProfileModel } from './models';
export { useDeleteAccountMutation, useIgnoreUserMutation } from './mutations';
export { getUserProfileQueryOptions, useProfileData, useUserProfile } from './queries';
