import { useCallback } from 'react';
import { Keyboard } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { readRecord } from '@/data/requests/readers';

import { useToast } from './toast';

const UNKNOWN_ERROR = 'An unknown error occurred';

/** Gives the function that shows a failed request as a toast. */
export const useErrorHandler = () => {
  const toast = useToast();
  const { value } = useTranlator();

  // effects may depend on it: it changes with the language only
  return useCallback(
    (failure: unknown) => {
      Keyboard.dismiss();
      const error = readRecord(failure);
      const { status, message, name } = error;
      if (message === 'canceled' || name === 'CanceledError') return;

      const fail = (text: unknown) => toast({ type: 'fail', message: text });
      if (!('status' in error)) fail(message || UNKNOWN_ERROR);
      else if (status === 0) toast({ type: 'warning', message: value.network_error });
      else if (typeof status === 'number' && status >= 400) fail(message || value.server_error);
      else fail(UNKNOWN_ERROR);
    },
    [toast, value],
  );
};
