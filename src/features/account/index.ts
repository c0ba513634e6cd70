// PLACEHOLDER
import { queryOptions } from '@tanstack/react-query';

import { QUERY_KEYS } from '@/data/cache/queryKeys';

export const UnlockModal = (_props: { onUnlock: (isUnlocked: boolean) => void }) => null;
export const CustomSlideMenu = (_props: object) => null;
export const useProfileData = () => ({ user_id: 0 });
export const useRegisterFcmTokenMutation = () => ({ mutateAsync: async (_token: { token: string }) => ({}) });
export const getUserProfileQueryOptions = () =>
  queryOptions({ queryKey: QUERY_KEYS.user.profile, queryFn: async () => ({ user_id: 0 }) });
