import { checkSignInAddress } from '../signIn/address';

/** Where the account service can reach the user. */
export type ContactKind = 'email' | 'phone';

/** Whether a code can be sent there. */
export const isContact = (kind: ContactKind, text: string) =>
  checkSignInAddress(text).kind === (kind === 'phone' ? 'mobile' : 'email');
