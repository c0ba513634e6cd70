import { openUrl } from '@/platform/linking';

/** Opens an address outside the app and tells whether that worked. */
export const openUniversalUrl = async (url: unknown) => {
  if (typeof url !== 'string' || !url.trim()) return false;
  try {
    await openUrl(url.trim());
    return true;
  } catch {
    return false;
  }
};
