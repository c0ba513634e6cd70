import { config } from '@/core/config';
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { checkJwtIsExist } from '@/core/utils/account';
import { getOwnHostPattern } from '@/core/utils/ownHost';
import { queryClient } from '@/data/cache/queryClient';
import { getUserProfileQueryOptions } from '@/features/profile';

/** Tells the secure pages of the app's own domain, which may learn who is signed in, from all others. */
export const createTrustedPageTest = (site: string) => {
  const host = getOwnHostPattern(site);
  const pattern = host && new RegExp(`^https://${host}(?::\\d+)?(?:/|$)`, 'i');
  return (address: string) => !!pattern && pattern.test(address);
};

const isTrustedPage = createTrustedPageTest(config.siteHost);

const PATIENCE_MS = 3000;

/** A token that has run out is found out by a request: it brings a new one. */
const renewToken = () =>
  Promise.race([
    queryClient.fetchQuery({ ...getUserProfileQueryOptions(), staleTime: 0 }).catch(() => {}),
    new Promise((resolve) => setTimeout(resolve, PATIENCE_MS)),
  ]);

/** The headers that sign the user in on a hub page. */
export const getPageHeaders = async (address: string): Promise<Record<string, string> | undefined> => {
  if (!checkJwtIsExist() || !isTrustedPage(address)) return undefined;
  await renewToken();
  const token = storage.get(StorageKeys.ASYNC_ACCESS_TOKEN);
  return token ? { Authorization: `Bearer ${token}` } : undefined;
};
