import { useCallback } from 'react';
import { Keyboard } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { getToldMessage } from '@/data/requests/errors';
import { readRecord } from '@/data/requests/readers';

import { useToast } from './toast';

/** Gives the function that shows a failed request as a toast. */
export const useErrorHandler = () => {
  const toast = useToast();
  const { value } = useTranlator();

  // effects may depend on it: it changes with the language only
  return useCallback(
    (failure: unknown) => {
      Keyboard.dismiss();
      const { status, message, name } = readRecord(failure);
      if (message === 'canceled' || name === 'CanceledError') return;

      if (status === 0) toast({ type: 'warning', message: value.network_error });
      else toast({ type: 'fail', message: getToldMessage(failure) || value.server_error });
    },
    [toast, value],
  );
};
