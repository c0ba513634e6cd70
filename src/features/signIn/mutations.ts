/*
 * Wraps the sign-in requests as mutations. Each use of a hook has its own isPending, and
 * mutateAsync rejects on failure.
 */
import { useMutation } from '@tanstack/react-query';

import { apiLoginRequest, apiSocialLoginRequest, apiVerifyOtp } from './api';

export const useLoginMutation = () => useMutation({ mutationFn: apiLoginRequest });
export const useVerifyOtpMutation = () => useMutation({ mutationFn: apiVerifyOtp });
export const useSocialLoginMutation = () => useMutation({ mutationFn: apiSocialLoginRequest });
