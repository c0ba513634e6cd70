import { useCallback } from 'react';
import { Keyboard } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { checkJwtIsExist } from '@/core/utils/account';
import { UnknownOutcome } from '@/data/publishing/lostAnswer';
import { getToldMessage, isRefusal } from '@/data/requests/errors';
import { readRecord } from '@/data/requests/readers';

import { navigate } from '../navigation/navigation';
import { useToast } from './toast';
import { useNamedMessage } from './useNamedMessage';

const signInAgain = { fa: 'دوباره وارد حساب خود شوید', en: 'Please log in again' };
const lookAtList = {
  fa: 'معلوم نشد که ارسال شد یا نه. پیش از تلاش دوباره، فهرست را ببینید.',
  en: 'We could not find out whether it was sent. Check the list before you try again.',
};
const undone = {
  fa: { saved: 'ذخیره نشد', deleted: 'حذف نشد', sent: 'ارسال نشد', accepted: 'پذیرفته نشد', received: 'دریافت نشد' },
  en: {
    saved: 'was not saved',
    deleted: 'was not deleted',
    sent: 'was not sent',
    accepted: 'was not accepted',
    received: 'was not received',
  },
};

type Options = {
  /** Where people sign in, a refusal is about what they have typed. */
  isSigningIn?: boolean;
  /** Keeps to itself what a server says that has broken down. */
  hidesServerFault?: boolean;
  /** Where no list tells whether something was sent. */
  unknownOutcome?: string;
};

/** What the request was about, such as "Price alert for Bitcoin", and what was to become of it. */
type Task = { subject: string; task?: keyof (typeof undone)['en'] };

/**
 * Gives the function that shows a failed request as a toast. When the sign-in has ended, the toast leads to a new one;
 * afterwards the page is there again with all that stood on it. Whoever has left the page meanwhile, or has another one
 * above it, also reads what the failure is about.
 */
export const useErrorHandler = ({ isSigningIn = false, hidesServerFault = false, unknownOutcome }: Options = {}) => {
  const toast = useToast();
  const nameMessage = useNamedMessage();
  const { value, language } = useTranlator();

  // effects may depend on it: it changes with the language only
  return useCallback(
    (failure: unknown, about?: Task) => {
      Keyboard.dismiss();
      const { status, message, name } = readRecord(failure);
      const isCancelled = message === 'canceled' || name === 'CanceledError';
      const isUnknown = failure instanceof UnknownOutcome;
      const nameSubject = (text: string) => {
        if (!about) return text;
        // without an answer it may have been done
        const outcome = isRefusal(failure) ? ` ${undone[language][about.task ?? 'saved']}` : '';
        return nameMessage(about.subject + outcome, text);
      };
      // the end of the sign-in cancels what is under way
      if (!isSigningIn && (status === 401 || ((isCancelled || isUnknown) && !checkJwtIsExist()))) {
        toast({
          type: 'fail',
          message: nameSubject((!isCancelled && getToldMessage(failure)) || signInAgain[language]),
          buttonText: value.login,
          // by then the screen may be gone
          buttonPress: () => navigate('Login'),
        });
        return;
      }
      if (isCancelled) return;

      if (isUnknown) toast({ type: 'warning', message: nameSubject(unknownOutcome ?? lookAtList[language]) });
      else if (status === 0) toast({ type: 'warning', message: nameSubject(value.network_error) });
      else {
        const told = hidesServerFault && status === 500 ? '' : getToldMessage(failure);
        toast({ type: 'fail', message: nameSubject(told || value.server_error) });
      }
    },
    [toast, nameMessage, value, language, isSigningIn, hidesServerFault, unknownOutcome],
  );
};
