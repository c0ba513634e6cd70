import { readRecord } from '@/data/requests/readers';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

/** As everywhere, except that what a broken server says is not for the user. */
export const useAccountErrorHandler = () => {
  const handleError = useErrorHandler();
  return (failure: unknown) => handleError(readRecord(failure).status === 500 ? { status: 500 } : failure);
};
