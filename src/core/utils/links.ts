import { openUrl } from '@/platform/linking';

const web = /^https?:\/\//i;
const contact = /^(tel|mailto):/i;

/** Whether an address leads to a web page. Servers' records name nothing else that may be opened. */
export const isWebAddress = (address: string) => web.test(address);

const open = async (url: unknown, allowed: RegExp[]) => {
  const address = typeof url === 'string' ? url.trim() : '';
  if (!allowed.some((kind) => kind.test(address))) return false;
  try {
    await openUrl(address);
    return true;
  } catch {
    return false;
  }
};

/** Opens a web page outside the app and tells whether that worked. */
export const openUniversalUrl = (url: unknown) => open(url, [web]);

/** The same where somebody can be reached: also calls them or begins an e-mail. */
export const openContact = (url: unknown) => open(url, [web, contact]);
