/*
 * The requests of the sign-in: send a code, verify it, or sign in with a Google account. All go
 * through postToAccount, which sets the account server and high priority, and they return the
 * promise of the reply. Storing the tokens is left to the caller.
 */
import { ARCAPTCHA_TOKEN, COUNTRY_CODE, DEFAULT_ARCAPTCHA_TOKEN } from '@/core/codeRequests';
import type { SignInAddress } from '@/core/utils/contactAddress';
import { accountBaseURL } from '@/data/requests/addresses';
import { Post, type RequestOptions } from '@/data/requests/http';
import { RequestPriority } from '@/data/requests/queue';
import type { GoogleRecord } from '@/platform/googleSignIn.types';

/**
 * Lets a caller cancel a request, for instance when its screen goes away.
 */
type Abortable = { signal?: AbortSignal };

// a refusal says something about the code, not about tokens that could be renewed
const postToAccount = (options: RequestOptions) =>
  Post({ ...options, customBaseUrl: accountBaseURL, priority: RequestPriority.HIGH }, false).promise;

/**
 * Sent with both code requests and both verifications, but not with the Google sign-in.
 */
const customHeaders = { arcaptcha: ARCAPTCHA_TOKEN };

/** Has a one-time code sent. */
export const apiLoginRequest = ({ address, signal }: { address: SignInAddress } & Abortable) =>
  address.phone_no
    ? postToAccount({
        url: '/send-otp-phone',
        body: {
          type: 'login',
          country_code: COUNTRY_CODE,
          phone_no: address.phone_no,
          arcaptcha_token: DEFAULT_ARCAPTCHA_TOKEN,
        },
        customHeaders,
        signal,
      })
    : postToAccount({
        url: '/send-otp-email',
        body: { type: 'login', email: address.email, arcaptcha_token: '' },
        customHeaders,
        signal,
      });

/**
 * Chooses phone or email as apiLoginRequest does: a phone number wins if both are set, and an
 * empty one counts as missing. Pass the address the code was sent to.
 */
export const apiVerifyOtp = ({ address, otp, signal }: { address: SignInAddress; otp: string } & Abortable) =>
  address.phone_no
    ? postToAccount({
        url: '/one-click-phone',
        body: { otp, country_code: COUNTRY_CODE, phone_no: address.phone_no },
        customHeaders,
        signal,
      })
    : postToAccount({
        url: '/one-click-email',
        body: { otp, email: address.email },
        customHeaders,
        signal,
      });

/**
 * The account record is the whole body, sent unchanged.
 */
export const apiSocialLoginRequest = ({ account, signal }: { account: GoogleRecord } & Abortable) =>
  postToAccount({ url: '/google-login', body: account, signal });
