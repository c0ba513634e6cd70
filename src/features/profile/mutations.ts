import { useMutation } from '@tanstack/react-query';

import { retryOnce } from '@/data/requests/errors';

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
export const useUpdateProfileDisplayNameMutation = () =>
  useMutation({ mutationFn: apiUpdateProfileDisplayName, retry: retryOnce });
export const useUpdateProfilePhoneMutation = () => useMutation({ mutationFn: apiUpdateProfilePhone });
export const useUpdateProfileEmailMutation = () => useMutation({ mutationFn: apiUpdateProfileEmail });
export const useDeleteProfileAvatarMutation = () =>
  useMutation({ mutationFn: apiDeleteProfileAvatar, retry: retryOnce });
export const useUploadProfileAvatarMutation = () =>
  useMutation({ mutationFn: apiUploadProfileAvatar, retry: retryOnce });
export const useIgnoreUserMutation = () => useMutation({ mutationFn: apiIgnoreUser, retry: retryOnce });
