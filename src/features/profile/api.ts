import { accountBaseURL, idpBaseURL } from '@/data/requests/addresses';
import { Delet, Form, Get, Patch, Post, type RequestOptions } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { RequestPriority } from '@/data/requests/queue';

const PROFILE_URL = '/profile/v1/me';
const AVATAR_URL = '/profile/v1/avatar';

export const apiGetProfile = () =>
  Get({ url: PROFILE_URL, customBaseUrl: idpBaseURL, priority: RequestPriority.HIGH }).promise;

export const apiUpdateProfileDisplayName = ({ displayName }: { displayName: string }) =>
  Patch({ url: PROFILE_URL, customBaseUrl: idpBaseURL, body: { display_name: displayName } }).promise;

type AvatarUpload = { formData: FormData; progress?: RequestOptions['progress'] };

export const apiUploadProfileAvatar = ({ formData, progress }: AvatarUpload) =>
  Form({ url: AVATAR_URL, customBaseUrl: idpBaseURL, formData, progress }).promise;

export const apiDeleteProfileAvatar = () => Delet({ url: AVATAR_URL, customBaseUrl: idpBaseURL }).promise;

type NewPhone = { type: 'phone'; phoneNo: string; countryCode: string; arcaptchaToken: string };
type NewEmail = { type: 'email'; email: string };

/** Sends a code to the phone number or e-mail address that is to become the user's. */
export const apiSendProfileOtp = ({
  arcaptchaHeader,
  ...address
}: (NewPhone | NewEmail) & { arcaptchaHeader?: string }) => {
  const common = {
    customBaseUrl: accountBaseURL,
    ...(arcaptchaHeader && { customHeaders: { arcaptcha: arcaptchaHeader } }),
  };
  if (address.type === 'email') {
    const body = { email: address.email, type: 'update', arcaptcha_token: '' };
    return Post({ ...common, url: '/send-otp-email', body }).promise;
  }
  const { countryCode, phoneNo, arcaptchaToken } = address;
  const body = { country_code: countryCode, phone_no: phoneNo, type: 'update', arcaptcha_token: arcaptchaToken };
  return Post({ ...common, url: '/send-otp-phone', body }).promise;
};

export const apiUpdateProfilePhone = (phone: { phoneNo: string; otp: string; countryCode: string }) => {
  const body = { country_code: phone.countryCode, phone_no: phone.phoneNo, otp: phone.otp };
  return Post({ url: '/update-phone', customBaseUrl: accountBaseURL, body }).promise;
};

export const apiUpdateProfileEmail = ({ email, otp }: { email: string; otp: string }) =>
  Post({ url: '/update-email', customBaseUrl: accountBaseURL, body: { email, otp } }).promise;

export const apiDeleteAccountRequest = () => Post({ url: '/delete', customBaseUrl: accountBaseURL }).promise;

export const apiChangePassword = ({ oldPassword, newPassword }: { oldPassword: string; newPassword: string }) =>
  Post({ url: '/my/change-password', body: { old_password: oldPassword, new_password: newPassword } }).promise;

/** Without a code it asks for one; with it the address becomes the user's. */
export const apiVerifyPhoneEmail = ({
  phoneEmail,
  edit,
  code,
}: {
  phoneEmail: string;
  edit?: boolean;
  code?: string;
}) => {
  const body = { phone_email: phoneEmail, ...(edit !== undefined && { edit }), ...(code && { code }) };
  return Post({ url: '/my/verify-phone-email', body }).promise;
};

type IgnoreDuration = '1d' | '1w' | '1m';

export const apiIgnoreUser = ({ username, duration }: { username: string; duration: IgnoreDuration }) => {
  const body = { expiring_at: duration, notification_level: 'ignore' };
  return Post({ url: `/profile/ignore-user/${pathSegment(username)}`, body }).promise;
};
