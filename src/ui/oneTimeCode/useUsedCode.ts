import { useRef } from 'react';

import { useTranlator } from '@/core/language/language';
import { isRefusal, type RequestError } from '@/data/requests/errors';

/**
 * A code counts once: when the answer to it gets lost, the server may have taken it, and calls it wrong from then on. Gives
 * the function that knows when a refusal may come of that, and what to tell in its place.
 */
export const useUsedCode = () => {
  const { value } = useTranlator();
  const unanswered = useRef<string>(undefined);
  return (code: string, failure: unknown): RequestError | undefined => {
    if (!isRefusal(failure)) {
      unanswered.current = code;
      return undefined;
    }
    return unanswered.current === code ? { message: value.code_used_up } : undefined;
  };
};
