import { useTranlator } from '@/core/language/language';
import { getStatus } from '@/data/requests/errors';

import { useFailureToast } from './useFailureToast';

type Query = { error: unknown; errorUpdatedAt: number };

/** Says that the network or the server has failed what a page shows; it then keeps what it had. */
export const useRequestFailureToast = ({ error, errorUpdatedAt }: Query) => {
  const { value } = useTranlator();
  const status = getStatus(error);
  useFailureToast({
    failedAt: status === 0 || status === 500 ? errorUpdatedAt : 0,
    message: status === 0 ? value.network_error : value.server_error,
    type: status === 0 ? 'warning' : 'fail',
  });
};
