import { config } from '@/core/config';
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { checkJwtIsExist } from '@/core/utils/account';
import { getOwnHostPattern } from '@/core/utils/ownHost';

/** Tells the secure pages of the app's own domain, which may learn who is signed in, from all others. */
export const createTrustedPageTest = (site: string) => {
  const host = getOwnHostPattern(site);
  const pattern = host && new RegExp(`^https://${host}(?::\\d+)?(?:/|$)`, 'i');
  return (address: string) => !!pattern && pattern.test(address);
};

const isTrustedPage = createTrustedPageTest(config.siteHost);

/** The headers that sign the user in on a hub page. */
export const getPageHeaders = (address: string): Record<string, string> | undefined => {
  const token = checkJwtIsExist() && isTrustedPage(address) && storage.get(StorageKeys.ASYNC_ACCESS_TOKEN);
  return token ? { Authorization: `Bearer ${token}` } : undefined;
};
