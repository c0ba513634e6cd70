import { useNavigation } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import { checkJwtIsExist } from '@/core/utils/account';
import type { Navigation } from '@/ui/navigation/routes';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { react, type Reaction, type VotedRecord } from './reactions';

type Send = (entityId: string | number) => Promise<unknown>;

/** Gives the function that sends a reaction and tells how it went; guests are led to the sign-in. */
export const useReaction = (record: VotedRecord) => {
  const navigation = useNavigation<Navigation>();
  const { value } = useTranlator();
  const toast = useToast();
  const showError = useErrorHandler();
  const { entityId } = record;

  return async (reaction: Reaction | undefined, send: Send) => {
    if (!checkJwtIsExist()) {
      navigation.navigate('Login');
      return;
    }
    if (entityId === undefined) return;
    try {
      const isTaken = await react(record, reaction, () => send(entityId));
      if (isTaken) toast({ type: 'success', message: value.msg_register_vote_success });
    } catch (failure) {
      showError(failure);
    }
  };
};
