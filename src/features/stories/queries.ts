import { queryOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { withQueryFields } from '@/data/cache/withQueryFields';
import { useIsSignedIn } from '@/data/session/owner';

import { apiCreateStoryComment, apiGetStories, apiSeenStory } from './api';
import { markStorySeen } from './models';

const getStoriesQueryOptions = (isLoggedIn: boolean) =>
  queryOptions({
    queryKey: QUERY_KEYS.app.stories(isLoggedIn),
    queryFn: () => apiGetStories(isLoggedIn),
    ...keepFor(STALE.HOURS.ONE),
  });

/** The story groups, for every screen from one cached list. */
export const useStoriesQuery = () => {
  const query = useQuery(getStoriesQueryOptions(useIsSignedIn()));
  return withQueryFields(query, {
    storyGroups: query.data ?? [],
    refetchIfStale: async () => {
      if (query.isStale) await query.refetch({ cancelRefetch: false });
    },
  });
};

export const useSeenStoryMutation = () => {
  const queryClient = useQueryClient();
  const { queryKey } = getStoriesQueryOptions(useIsSignedIn());
  return useMutation({
    mutationFn: apiSeenStory,
    onSuccess: (_reply, { storyId }) =>
      queryClient.setQueryData(queryKey, (groups) => groups && markStorySeen(groups, storyId)),
  });
};

export const useCreateStoryCommentMutation = () => useMutation({ mutationFn: apiCreateStoryComment });
