import { useQueryClient } from '@tanstack/react-query';

import { isRefusal } from '@/data/requests/errors';
import { useUsedCode } from '@/ui/oneTimeCode/useUsedCode';

import { type ContactKind, toLocalPhone } from './contact';
import { refetchProfile } from './queries';

type Confirmation = {
  kind: ContactKind;
  address: string;
  code: string;
  request: () => Promise<unknown>;
};

/**
 * Confirms a new address by its code. When an answer gets lost, the profile tells whether the code was taken. A code that
 * counts no more calls `onUsedCode`.
 */
export const useContactConfirmation = (onUsedCode: () => void) => {
  const queryClient = useQueryClient();
  const watchCode = useUsedCode();

  const isConfirmed = async ({ kind, address }: Confirmation) => {
    try {
      const { data } = await refetchProfile(queryClient);
      const known = kind === 'email' ? data.user_email : toLocalPhone(data.phone_no);
      return known.toLowerCase() === address.toLowerCase();
    } catch {
      return false;
    }
  };

  return async (confirmation: Confirmation) => {
    const findUsedCode = watchCode(confirmation.code);
    try {
      await confirmation.request();
    } catch (failure) {
      const usedCode = findUsedCode(failure);
      if ((usedCode || !isRefusal(failure)) && (await isConfirmed(confirmation))) return;
      if (usedCode) onUsedCode();
      throw usedCode ?? failure;
    }
  };
};
