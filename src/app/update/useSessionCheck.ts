import { isNotFound } from '@/data/requests/errors';
import { logOutFunction } from '@/data/session/logout';
import { useUserProfile } from '@/features/profile';

/** Whether the server does not know the user who is signed in here, so that only a new sign-in helps. */
export const useSessionCheck = () => {
  // no `error`: a server in trouble may know nobody for a moment
  const { data, failureReason } = useUserProfile();
  return { needsReset: !data && isNotFound(failureReason), resetSession: () => logOutFunction() };
};
