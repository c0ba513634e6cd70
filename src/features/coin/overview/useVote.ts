import { useTranlator } from '@/core/language/language';
import { checkJwtIsExist } from '@/core/utils/account';
import { useProfileData } from '@/features/profile';
import { openLoginSoon } from '@/ui/navigation/openLoginSoon';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { useCoinVotesQuery, useRegisterCoinVoteMutation } from '../queries';

/** The votes of all users, and the way to cast one; whoever is not signed in is led to the sign-in. */
export const useVote = (coinId: number, enabled: boolean) => {
  const toast = useToast();
  const handleError = useErrorHandler();
  const { value } = useTranlator();
  const ownerId = useProfileData().user_id;
  const { data: vote, isFetching, isError } = useCoinVotesQuery({ coinId, ownerId, enabled });
  const { mutateAsync, isPending } = useRegisterCoinVoteMutation();

  const handleVoteAction = async (isBullish: boolean) => {
    if (!coinId) return;
    if (!checkJwtIsExist()) {
      openLoginSoon();
      return;
    }
    try {
      const { status, data } = await mutateAsync({ coinId, ownerId, isBullish });
      if (!data) return;
      if (status === 'success') toast({ type: 'success', message: value.msg_register_vote_success });
      else toast({ type: 'fail', message: value.server_error });
    } catch (failure) {
      handleError(failure);
    }
  };

  return { vote, isError, isPending: isFetching || isPending, isSending: isPending, handleVoteAction };
};
