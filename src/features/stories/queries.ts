import { queryOptions, useMutation, useQueryClient } from '@tanstack/react-query';

import { keepFor, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { withQueryFields } from '@/data/cache/withQueryFields';
import { sendAndFind, UnknownOutcome } from '@/data/publishing/lostAnswer';
import { usePublication } from '@/data/publishing/usePublication';
import { getStatus } from '@/data/requests/errors';
import { useIsSignedIn } from '@/data/session/owner';

import { apiCreateStoryComment, apiGetStories, apiSeenStory, type StoryComment } from './api';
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

/** No request lists these comments: when an answer gets lost nobody knows whether the comment has arrived. */
const createComment = (comment: StoryComment) =>
  sendAndFind(
    () => apiCreateStoryComment(comment),
    async (failure) => {
      // a server that says that it has failed is believed
      if (getStatus(failure) === 500) return undefined;
      throw new UnknownOutcome();
    },
  );

export const useCreateStoryCommentMutation = (subject: string) =>
  usePublication({ subject, mutationFn: createComment });
