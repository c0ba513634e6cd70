import { isNotFound } from '@/data/requests/errors';
import { logOutFunction } from '@/data/session/logout';
import { useUserProfile } from '@/features/profile';

/** Whether the server does not know the user who is signed in here, so that only a new sign-in helps. */
export const useSessionCheck = () => {
  const { data, error } = useUserProfile();
  return { needsReset: !data && isNotFound(error), resetSession: () => logOutFunction() };
};
