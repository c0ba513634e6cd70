import { type Query, type QueryClient, type QueryFunctionContext, queryOptions } from '@tanstack/react-query';

import { checkJwtIsExist } from '@/core/utils/account';
import { keepFor, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { readCachedJson, writeUserJson } from '@/data/cache/snapshots';
import { useIsSignedIn } from '@/data/session/owner';

import { apiGetProfile } from './api';
import { EMPTY_PROFILE, ProfileModel } from './models';
import { showNewAuthor } from './showNewAuthor';

const SNAPSHOT_KEY = 'cached_user_profile';

const fetchProfile = async ({ client, queryKey }: QueryFunctionContext) => {
  const { data } = await apiGetProfile();
  const profile = ProfileModel(data);
  // an empty profile would sign the user out everywhere
  if (!profile.user_id) throw new Error('Profile reply without an id');
  writeUserJson(SNAPSHOT_KEY, profile);
  const former = client.getQueryData<{ data: ProfileModel }>(queryKey)?.data;
  if (former) showNewAuthor(former, profile);
  return { data: profile };
};

const readSnapshot = () => {
  const snapshot = checkJwtIsExist() ? readCachedJson(SNAPSHOT_KEY) : undefined;
  return snapshot ? { data: ProfileModel(snapshot) } : undefined;
};

const hasFailed = ({ state }: Pick<Query, 'state'>) => state.status === 'error';

/** Only for a signed-in user. The profile of the last start is there at once; the start asks for a new one. */
export const getUserProfileQueryOptions = () =>
  queryOptions({
    queryKey: QUERY_KEYS.user.profile,
    queryFn: fetchProfile,
    initialData: readSnapshot,
    initialDataUpdatedAt: 0,
    ...keepFor(STALE.MINUTES.FIFTEEN),
    // asked again as soon as that may help: much of the app waits to know its user
    refetchOnWindowFocus: hasFailed,
    refetchOnReconnect: hasFailed,
  });

export const useUserProfile = () => useQuery({ ...getUserProfileQueryOptions(), enabled: useIsSignedIn() });

/** The signed-in user; `user_id` is 0 while nobody is signed in or the profile is not there yet. */
export const useProfileData = () => useUserProfile().data?.data ?? EMPTY_PROFILE;

/** After a change of the profile: every reader gets the new one. Fails when it could not be fetched. */
export const refetchProfile = async (queryClient: QueryClient) => {
  const options = getUserProfileQueryOptions();
  await queryClient.invalidateQueries({ queryKey: options.queryKey, refetchType: 'none' });
  return queryClient.fetchQuery(options);
};
