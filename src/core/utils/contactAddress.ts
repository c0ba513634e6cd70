import { config } from '@/core/config';
import { toLatinDigits } from '@/core/numbers/digitText';

export type AddressKind = 'mobile' | 'email';

/**
 * A phone number or e-mail address without what people and other apps write around it: "+98 (0) 912-000-0001" →
 * "09120000001". Numbers of other countries keep their code.
 */
export const cleanAddress = (text: string) => {
  const address = toLatinDigits(text)
    .replace(/[\s\p{Cf}]/gu, '')
    .replace(/^(mailto|tel):/i, '');
  if (!/^[+\d(][+\d()./\p{Pd}]*$/u.test(address)) return address;
  // without its first 0; "(912) 000-0001" may be a number of America
  if (/^9\d{9}$/.test(address)) return `0${address}`;
  const digits = address.replace(/\D/g, '');
  // between Persian words the sign stands behind the code: "98+"
  const number = address.includes('+') ? `+${digits}` : digits;
  return number.replace(/^(\+|00)?980?(?=9\d{9}$)/, '0');
};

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
