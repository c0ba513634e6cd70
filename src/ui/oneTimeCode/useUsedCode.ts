import { onlineManager } from '@tanstack/react-query';
import { useRef } from 'react';

import { useTranlator } from '@/core/language/language';
import { isRefusal, type RequestError } from '@/data/requests/errors';

import { CODE_LENGTH } from './readCode';

/**
 * A code counts once: when the answer to it gets lost, the server may have taken it, and calls it wrong from then on. Gives
 * the function to call with a code before it is sent. What that gives back knows when a failure may come of this, and what
 * to tell in its place.
 */
export const useUsedCode = () => {
  const { value } = useTranlator();
  const unanswered = useRef<string>(undefined);
  return (code: string) => {
    // without a network nothing leaves the phone
    const canBeTaken = onlineManager.isOnline() && code.length === CODE_LENGTH;
    return (failure: unknown): RequestError | undefined => {
      if (isRefusal(failure)) return unanswered.current === code ? { message: value.code_used_up } : undefined;
      if (canBeTaken) unanswered.current = code;
      return undefined;
    };
  };
};
