import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { useIsSignedIn } from '@/data/session/owner';
import { useProfileData } from '@/features/profile';

/** A user by their id; a guest, and a user whose profile has not come yet, by a name. */
export type Writer = number | string;

export const GUEST = 'guest';

/** Whoever has signed in until their profile tells who that is. */
export const getUnnamedUser = () => `newcomer ${storage.get(StorageKeys.ASYNC_AUTH_TIME) ?? ''}`;

export const useWriter = (): Writer => {
  const { user_id: id } = useProfileData();
  const isSignedIn = useIsSignedIn();
  return id || (isSignedIn ? getUnnamedUser() : GUEST);
};
