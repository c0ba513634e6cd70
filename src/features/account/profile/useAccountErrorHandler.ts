import { Keyboard } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { readRecord } from '@/data/requests/readers';
import { navigate } from '@/ui/navigation/navigation';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

/** As everywhere, but it leads to a new sign-in when the old one has ended, and keeps what a broken server says to itself. */
export const useAccountErrorHandler = () => {
  const handleError = useErrorHandler();
  const toast = useToast();
  const { value } = useTranlator();
  return (failure: unknown) => {
    const { status, message } = readRecord(failure);
    if (status !== 401) {
      handleError(status === 500 ? { status } : failure);
      return;
    }
    Keyboard.dismiss();
    toast({
      type: 'fail',
      message: message || value.server_error,
      buttonText: value.login,
      buttonPress: () => navigate('Login'),
    });
  };
};
