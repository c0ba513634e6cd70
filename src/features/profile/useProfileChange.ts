/*
 * Runs one request that alters the profile and tells the user how it went. A failed request ends
 * the run with onFailure and an error message, and does not reject the returned promise. After a
 * success the callback runs, the keyboard closes, the toast appears and the profile is fetched
 * again.
 */
import { useQueryClient } from '@tanstack/react-query';
import { Keyboard } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { tellAfterReading } from '@/ui/toast/reading';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { refetchProfile } from './queries';

type Change = {
  request: () => Promise<unknown>;
  successText: string;
  onSuccess?: () => void;
  onFailure?: (failure: unknown) => void;
};

/** Makes a change, says so, and waits until every reader has the new profile. */
export const useProfileChange = () => {
  const queryClient = useQueryClient();
  const toast = useToast();
  const { value } = useTranlator();
  const handleError = useErrorHandler({ hidesServerFault: true });

  return async ({ request, successText, onSuccess, onFailure }: Change) => {
    try {
      await request();
    } catch (failure) {
      onFailure?.(failure);
      handleError(failure, { subject: value.my_profile });
      return;
    }
    onSuccess?.();
    Keyboard.dismiss();
    toast({ type: 'success', message: successText });
    // The change is already made by now, so a failed refetch is caught here instead of rejecting.
    await refetchProfile(queryClient).catch((failure: unknown) => void tellAfterReading(() => handleError(failure)));
  };
};
