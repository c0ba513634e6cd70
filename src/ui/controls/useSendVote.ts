import { useTranlator } from '@/core/language/language';

import { useRequireSignIn } from '../navigation/useRequireSignIn';
import { useToast } from '../toast/toast';
import { useErrorHandler } from '../toast/useErrorHandler';

const opinion = { fa: 'نظر شما', en: 'Your opinion' };

/** Gives the function that sends an opinion and tells how it went; guests are led to the sign-in. */
export const useSendVote = () => {
  const requireSignIn = useRequireSignIn();
  const { value, language } = useTranlator();
  const toast = useToast();
  const showError = useErrorHandler();
  return async (send: () => Promise<unknown>) => {
    if (!requireSignIn()) return;
    try {
      // one of several quick presses tells for all
      if ((await send()) !== undefined) toast({ type: 'success', message: value.msg_register_vote_success });
    } catch (failure) {
      showError(failure, { subject: opinion[language] });
    }
  };
};
