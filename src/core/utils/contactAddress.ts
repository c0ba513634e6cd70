import { config } from '@/core/config';

export type AddressKind = 'mobile' | 'email';

/** Of any country. */
const isMobileNumber = (text: string) => /^\+?\d{8,15}$/.test(text);

const isEmail = (text: string) => /^[\w.!#$%&'*+/=?^`{|}~-]+@[a-z\d-]+(\.[a-z\d-]+)+$/i.test(text);

export const detectAddressKind = (text: string): AddressKind | undefined => {
  if (isMobileNumber(text)) return 'mobile';
  return isEmail(text) ? 'email' : undefined;
};

/** Where the code goes: to one of the two. */
export type SignInAddress = { phone_no: string; email?: undefined } | { email: string; phone_no?: undefined };

export const toSignInAddress = (kind: string, text: string): SignInAddress =>
  kind === 'mobile' ? { phone_no: text } : { email: text };

/** Names of texts. */
export type AddressError = 'fill_field' | 'wrong_email' | 'wrong_number';

/** Whether a code can be sent there: what kind of address it is, or why not. */
export const checkSignInAddress = (
  text: string,
): { kind: AddressKind; error?: undefined } | { kind?: undefined; error: AddressError } => {
  if (!text) return { error: 'fill_field' };
  const kind = detectAddressKind(text);
  if (!kind) return { error: 'wrong_email' };
  if (kind === 'mobile' && !/^09\d{9}$/.test(text)) return { error: 'wrong_number' };
  return { kind };
};

/** A number that nobody can sign in with. Without the setting there is none. */
export const isReservedNumber = (text: string) => text !== '' && text === config.reservedPhone;
