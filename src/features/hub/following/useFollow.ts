import { useMutation } from '@tanstack/react-query';

import { useTranlator } from '@/core/language/language';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { changeCount } from '@/data/changes/changeCount';
import { createRecordChange } from '@/data/changes/recordChange';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { HubAuthor } from '../rows/models';
import { hubTexts } from '../texts';
import { apiFollow, apiGetIsFollowed } from './api';

export type Follow = { username: string; isFollowed: boolean };

/** The author of a row, or the person on their own page. */
type Person = Partial<HubAuthor> & { followers?: number };

export const changeFollow = createRecordChange<string, boolean>({
  name: 'follow',
  show: (person: Person, username, isFollowed) => {
    if (person.username !== username || person.isFollowed !== !isFollowed) return person;
    const { followers } = person;
    return {
      ...person,
      isFollowed,
      ...(followers !== undefined && { followers: changeCount(followers, isFollowed) }),
    };
  },
  send: apiFollow,
  ask: apiGetIsFollowed,
  alsoChanges: [QUERY_KEYS.user.trendsFeed],
});

/** Of whatever follows somebody or ends that. */
export const followKey = ['follow'];

/** Follows somebody or ends that, and tells how it went. */
export const useFollow = ({ followed, unfollowed }: { followed: string; unfollowed: string } = hubTexts) => {
  const toast = useToast();
  const handleError = useErrorHandler();
  const { value } = useTranlator();
  return useMutation({
    mutationKey: followKey,
    mutationFn: ({ username, isFollowed }: Follow) =>
      changeFollow({ id: username, former: !isFollowed, value: isFollowed }),
    onSuccess: (isFollowed) => {
      if (isFollowed !== undefined) toast({ type: 'success', message: isFollowed ? followed : unfollowed });
    },
    onError: (failure) => handleError(failure, { subject: value.follow_action }),
  });
};
