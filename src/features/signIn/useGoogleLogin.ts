/*
 * Sends the chosen account to the service, stores the session from the reply and then leaves the
 * sign-in pages. Failures end in the error handler, so callers need no catch of their own. The
 * signal comes from the calling screen and ties the request to it.
 */
import { useNavigation } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import type { GoogleRecord } from '@/platform/googleSignIn.types';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { completeSignIn } from './completeSignIn';
import { leaveSignIn } from './leaveSignIn';
import { useSocialLoginMutation } from './mutations';

/** Signs in with the Google account that the user has chosen. */
export const useGoogleLogin = (getSignal: () => AbortSignal | undefined) => {
  const navigation = useNavigation();
  const { value } = useTranlator();
  const handleError = useErrorHandler({ isSigningIn: true });
  const { mutateAsync, isPending } = useSocialLoginMutation();

  const signIn = async (account: GoogleRecord) => {
    try {
      const { data } = await mutateAsync({ account, signal: getSignal() });
      // An unusable reply takes the same path as a failed request, and the pages stay as they are.
      if (!completeSignIn(data, account)) throw { message: value.server_error };
      leaveSignIn(navigation);
    } catch (failure) {
      handleError(failure, { subject: value.google, task: 'accepted' });
    }
  };
  return { signIn, isPending };
};
