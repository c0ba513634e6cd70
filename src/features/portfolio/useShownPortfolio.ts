import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useState } from 'react';

import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { useIsSignedIn, useSession } from '@/data/session/owner';

import { isNotFound, useDefaultPortfolioQuery, usePortfolioDetailQuery } from './queries';

/** The portfolio that the user has chosen, else the default one. Fetched anew each time the tab comes to the front. */
export const useShownPortfolio = () => {
  const queryClient = useQueryClient();
  const isSignedIn = useIsSignedIn();
  const session = useSession();
  const [choice, setChoice] = useState<{ id?: string; session: AbortSignal }>();
  // a choice ends with the sign-in under which it was made
  const chosenId = choice?.session === session ? choice.id : undefined;

  const chosen = usePortfolioDetailQuery(chosenId);
  const standard = useDefaultPortfolioQuery();
  // the user may have deleted it on another phone
  const isGone = isNotFound(chosen.error) || chosen.data === null;
  const { data, error, isFetching, refetch } = chosenId && !isGone ? chosen : standard;
  const portfolio = data ?? undefined;

  useFocusEffect(
    useCallback(() => {
      if (isSignedIn) void refetch({ cancelRefetch: false });
    }, [isSignedIn, refetch]),
  );

  const refresh = () => {
    // of the charts only those on screen whose time is over, or that have failed
    const charts = portfolio && {
      queryKey: QUERY_KEYS.user.portfolioCharts(portfolio.id),
      type: 'active' as const,
      stale: true,
    };
    return Promise.all([refetch(), charts && queryClient.refetchQueries(charts)]);
  };

  return {
    portfolio,
    isFetching,
    hasFailed: Boolean(error),
    refresh,
    /** Without an id the default one is shown again. */
    choose: (id?: string) => setChoice({ id, session }),
  };
};
