import { getStatus } from '@/data/requests/errors';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

/** As everywhere, but it keeps what a broken server says to itself. */
export const useAccountErrorHandler = () => {
  const handleError = useErrorHandler();
  return (failure: unknown) => handleError(getStatus(failure) === 500 ? { status: 500 } : failure);
};
