import { useQueryClient } from '@tanstack/react-query';
import { Keyboard } from 'react-native';

import { isRetryableRequestError } from '@/data/requests/errors';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { ProfileModel } from './models';
import { refetchProfile } from './queries';

type Change = {
  request: () => Promise<unknown>;
  /** Whether a profile holds the change already: asked when the answer got lost. */
  isHeldBy?: (profile: ProfileModel) => boolean;
  successText: string;
  onSuccess?: () => void;
  onFailure?: (failure: unknown) => void;
};

/** Makes a change, says so, and waits until every reader has the new profile. */
export const useProfileChange = () => {
  const queryClient = useQueryClient();
  const toast = useToast();
  const handleError = useErrorHandler({ hidesServerFault: true });

  const hasArrived = async (failure: unknown, isHeldBy: Change['isHeldBy']) => {
    if (!isHeldBy || !isRetryableRequestError(failure)) return false;
    const held = await refetchProfile(queryClient).catch(() => undefined);
    return held !== undefined && isHeldBy(held.data);
  };

  return async ({ request, isHeldBy, successText, onSuccess, onFailure }: Change) => {
    try {
      await request().catch(async (failure: unknown) => {
        if (!(await hasArrived(failure, isHeldBy))) throw failure;
      });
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
