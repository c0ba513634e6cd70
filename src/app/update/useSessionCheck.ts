import type { RequestError } from '@/data/requests/errors';
import { logOutFunction } from '@/data/session/logout';
import { useUserProfile } from '@/features/profile';

/** Whether the server does not know the user who is signed in here, so that only a new sign-in helps. */
export const useSessionCheck = () => {
  const { data, error } = useUserProfile();
  const isUnknown = (error as RequestError | null)?.status === 404;
  return { needsReset: !data && isUnknown, resetSession: () => logOutFunction() };
};
