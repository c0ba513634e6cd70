import { readRecord } from '@/data/requests/readers';
import { openLoginSoon } from '@/ui/navigation/openLoginSoon';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

/** Says why a change was not made. Where the sign-in has ended, it leads to a new one. */
export const useReportFailure = () => {
  const showFailure = useErrorHandler();
  return (failure: unknown) => {
    if (readRecord(failure).status === 401) openLoginSoon();
    else showFailure(failure);
  };
};
