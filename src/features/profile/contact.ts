import { checkSignInAddress, cleanAddress } from '@/core/utils/contactAddress';

/** Where the account service can reach the user. */
export type ContactKind = 'email' | 'phone';

/** Whether a code can be sent there. */
export const isContact = (kind: ContactKind, text: string) =>
  checkSignInAddress(cleanAddress(text)).kind === (kind === 'phone' ? 'mobile' : 'email');

/** As people write it: the server may leave the first 0 to the calling code. */
export const toLocalPhone = (phone: string) => phone.replace(/^9(?=\d{9}$)/, '09');
