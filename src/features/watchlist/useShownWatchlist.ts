import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { useQuery } from '@/data/cache/queries';
import type { Numeric } from '@/data/coins/numeric';
import { isNotFound, isRetryableRequestError } from '@/data/requests/errors';
import { currentSession, useIsSignedIn, useSession } from '@/data/session/owner';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';
import { useFailureToast } from '@/ui/toast/useFailureToast';

import {
  getDefaultWatchlistQueryOptions,
  getWatchlistDetailQueryOptions,
  useWatchlistCollectionInfiniteQuery,
  useWatchlistDetailQuery,
} from './queries';

/** The list that the user has chosen, else the default one, else the first of the others. */
export const useShownWatchlist = () => {
  const queryClient = useQueryClient();
  const isSignedIn = useIsSignedIn();
  const session = useSession();
  const { value } = useTranlator();
  const handleError = useErrorHandler();
  const [choice, setChoice] = useState<{ id?: string; session: AbortSignal }>();
  const [isOpening, setIsOpening] = useState(false);
  const wanted = useRef<string>(undefined);

  const standard = useQuery({ ...getDefaultWatchlistQueryOptions(), enabled: isSignedIn });
  const defaultId = standard.data?.data?.watchlist_id;
  const others = useWatchlistCollectionInfiniteQuery({
    isPublic: false,
    enabled: isSignedIn && standard.data?.data === null,
  });

  // a choice ends with the sign-in under which it was made
  const chosenId = (choice?.session === session && choice.id) || (defaultId ? undefined : others.watchlists[0]?.id);
  const isDefault = !chosenId || String(chosenId) === String(defaultId);
  const chosen = useWatchlistDetailQuery(isDefault ? undefined : chosenId);
  // the user may have deleted it on another phone
  const isGone = isNotFound(chosen.error);
  const { data, error, isFetching, refetch } = isDefault || isGone ? standard : chosen;
  useFailureToast({
    failedAt: !isDefault && isRetryableRequestError(chosen.error) ? chosen.errorUpdatedAt : 0,
    message: value.server_error,
    type: 'warning',
  });

  /** The former list stays until the chosen one is there. Without an id the default one is shown again. */
  const choose = async (watchlistId?: Numeric) => {
    const id = watchlistId === undefined ? undefined : String(watchlistId);
    wanted.current = id;
    if (id && id !== String(defaultId)) {
      setIsOpening(true);
      try {
        await queryClient.fetchQuery(getWatchlistDetailQueryOptions({ watchlistId: id }));
      } catch (failure) {
        if (wanted.current !== id) return;
        setIsOpening(false);
        handleError(failure);
        return;
      }
      if (wanted.current !== id) return;
    }
    setIsOpening(false);
    // somebody may have signed in since the page was drawn that asks for it
    setChoice({ id, session: currentSession() });
  };

  return {
    watchlist: (isSignedIn && data?.data) || undefined,
    isFetching: isFetching || others.isFetching,
    hasFailed: isRetryableRequestError(error ?? others.error),
    isOpening,
    refresh: () => Promise.all([refetch(), others.isError && others.refetch()]),
    choose,
  };
};
