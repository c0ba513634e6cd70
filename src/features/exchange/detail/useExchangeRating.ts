import { useTranlator } from '@/core/language/language';
import { isRetryableRequestError } from '@/data/requests/errors';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { ExchangeDetailModel } from '../models';
import type { Stars } from '../rating';
import { useRateExchangeMutation } from './queries';

/** The stars that the user has given, 0 for none, and the way to give others. They light up at once. */
export const useExchangeRating = ({ id, rating }: ExchangeDetailModel) => {
  const toast = useToast();
  const handleError = useErrorHandler();
  const { value } = useTranlator();
  const { mutateAsync, isPending, variables, error } = useRateExchangeMutation();
  const own = rating.user_exchange_rate ?? 0;

  const rate = async (stars: Stars) => {
    try {
      await mutateAsync({ exchangeId: id, stars });
      toast({ type: 'success', message: value.exchange_rating_success });
    } catch (failure) {
      handleError(failure, { subject: value.your_rating });
    }
  };
  return {
    own,
    chosen: isPending ? variables.stars : own,
    isSending: isPending,
    /** The server may hold other stars than these. */
    isInDoubt: isRetryableRequestError(error),
    rate,
  };
};
