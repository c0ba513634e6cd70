import { useMutation } from '@tanstack/react-query';

import { isRetryableRequestError } from '@/data/requests/errors';

import {
  apiChangePassword,
  apiDeleteAccountRequest,
  apiDeleteProfileAvatar,
  apiIgnoreUser,
  apiSendProfileOtp,
  apiUpdateProfileDisplayName,
  apiUpdateProfileEmail,
  apiUpdateProfilePhone,
  apiUploadProfileAvatar,
  apiVerifyPhoneEmail,
} from './api';

// None of them changes the cache: callers use `refetchProfile` for what they show.

export const useDeleteAccountMutation = () => useMutation({ mutationFn: apiDeleteAccountRequest });
export const useSendProfileOtpMutation = () => useMutation({ mutationFn: apiSendProfileOtp });
export const useChangePasswordMutation = () => useMutation({ mutationFn: apiChangePassword });
export const useVerifyPhoneEmailMutation = () => useMutation({ mutationFn: apiVerifyPhoneEmail });
export const useUpdateProfileDisplayNameMutation = () => useMutation({ mutationFn: apiUpdateProfileDisplayName });
export const useUpdateProfilePhoneMutation = () => useMutation({ mutationFn: apiUpdateProfilePhone });
export const useUpdateProfileEmailMutation = () => useMutation({ mutationFn: apiUpdateProfileEmail });
export const useDeleteProfileAvatarMutation = () => useMutation({ mutationFn: apiDeleteProfileAvatar });
export const useUploadProfileAvatarMutation = () => useMutation({ mutationFn: apiUploadProfileAvatar });
/** Sent once more when the answer gets lost: muting somebody twice changes nothing. */
export const useIgnoreUserMutation = () =>
  useMutation({
    mutationFn: apiIgnoreUser,
    retry: (failures, failure) => failures === 0 && isRetryableRequestError(failure),
  });
