import { useQueryClient } from '@tanstack/react-query';
import { Keyboard } from 'react-native';

import { useToast } from '@/ui/toast/toast';

import { refetchProfile } from './queries';
import { useAccountErrorHandler } from './useAccountErrorHandler';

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
  const handleError = useAccountErrorHandler();

  return async ({ request, successText, onSuccess, onFailure }: Change) => {
    try {
      await request();
    } catch (failure) {
      onFailure?.(failure);
      handleError(failure);
      return;
    }
    onSuccess?.();
    Keyboard.dismiss();
    toast({ type: 'success', message: successText });
    await refetchProfile(queryClient).catch(handleError);
  };
};
