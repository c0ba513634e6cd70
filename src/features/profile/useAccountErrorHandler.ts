import { Keyboard } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { checkJwtIsExist } from '@/core/utils/account';
import { readRecord } from '@/data/requests/readers';
import { navigate } from '@/ui/navigation/navigation';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

const signInAgain = { fa: 'دوباره وارد حساب خود شوید', en: 'Please log in again' };

/** As everywhere, but it leads to a new sign-in when the old one has ended, and keeps what a broken server says to itself. */
export const useAccountErrorHandler = () => {
  const handleError = useErrorHandler();
  const toast = useToast();
  const { value, language } = useTranlator();
  return (failure: unknown) => {
    const { status, message } = readRecord(failure);
    const isRefused = status === 401;
    // the end of the sign-in cancels what is under way
    if (!isRefused && !(message === 'canceled' && !checkJwtIsExist())) {
      handleError(status === 500 ? { status } : failure);
      return;
    }
    Keyboard.dismiss();
    toast({
      type: 'fail',
      message: (isRefused && message) || signInAgain[language],
      buttonText: value.login,
      // by then the screen may be gone
      buttonPress: () => navigate('Login'),
    });
  };
};
