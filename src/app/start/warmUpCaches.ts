import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { checkJwtIsExist } from '@/core/utils/account';
import { queryClient } from '@/data/cache/queryClient';
import { captureAppLifecycleError } from '@/data/lifecycleReports';
import { getFilterQueryOptions } from '@/data/remoteConfig';
import { getUserProfileQueryOptions } from '@/features/profile';
import { getDefaultWatchlistQueryOptions } from '@/features/watchlist';
import { rescuePicture } from '@/ui/modals/awaitedPicture';

const warmMarket = () => queryClient.fetchQuery(getFilterQueryOptions());

const warmProfile = async () => {
  if (!checkJwtIsExist()) return;
  const [profile, watchlist] = await Promise.allSettled([
    queryClient.fetchQuery(getUserProfileQueryOptions()),
    queryClient.fetchQuery(getDefaultWatchlistQueryOptions()),
  ]);
  if (watchlist.status === 'rejected') captureAppLifecycleError('splash.warmup.watchlist', watchlist.reason);
  if (profile.status === 'rejected') throw profile.reason;
};

/** Both kinds of notification are on until somebody turns them off. */
const setDefaultPreferences = async () => {
  for (const key of [StorageKeys.ASYNC_NOTIF_BREAKING, StorageKeys.ASYNC_NOTIF_PRICE]) {
    if (!storage.get(key)) storage.set(key, 'true');
  }
};

const tasks = {
  market: warmMarket,
  profile: warmProfile,
  preferences: setDefaultPreferences,
  picture: rescuePicture,
};

/** Asks for what the first screens show while the app is still starting. Never fails. */
export const warmUpCaches = async () => {
  const names = Object.keys(tasks) as (keyof typeof tasks)[];
  const outcomes = await Promise.allSettled(names.map((name) => tasks[name]()));
  outcomes.forEach((outcome, index) => {
    if (outcome.status === 'rejected') captureAppLifecycleError(`splash.warmup.${names[index]}`, outcome.reason);
  });
};
