import { useNavigation } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import { checkJwtIsExist } from '@/core/utils/account';

import type { Navigation } from '../navigation/routes';
import { useToast } from './toast';
import { useErrorHandler } from './useErrorHandler';

/** Gives the function that sends an opinion and tells how it went; guests are led to the sign-in. */
export const useSendVote = () => {
  const navigation = useNavigation<Navigation>();
  const { value } = useTranlator();
  const toast = useToast();
  const showError = useErrorHandler();
  return async (send: () => Promise<unknown>) => {
    if (!checkJwtIsExist()) {
      navigation.navigate('Login');
      return;
    }
    try {
      // one of several quick presses tells for all
      if ((await send()) !== undefined) toast({ type: 'success', message: value.msg_register_vote_success });
    } catch (failure) {
      showError(failure);
    }
  };
};
