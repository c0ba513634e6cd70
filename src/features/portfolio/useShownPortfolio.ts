import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useState } from 'react';

import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { isNotFound } from '@/data/requests/errors';
import { useIsSignedIn, useSession } from '@/data/session/owner';

import type { PortfoListModel } from './models';
import { useDefaultPortfolioQuery, usePortfolioDetailQuery } from './queries';

/** The portfolio that the user has chosen, else the default one. Fetched anew each time the tab comes to the front. */
export const useShownPortfolio = () => {
  const queryClient = useQueryClient();
  const isSignedIn = useIsSignedIn();
  const session = useSession();
  const [choice, setChoice] = useState<{ entry?: PortfoListModel; session: AbortSignal }>();
  const standard = useDefaultPortfolioQuery();
  // a choice ends with the sign-in under which it was made
  const entry = choice?.session === session ? choice.entry : undefined;
  const chosenId = entry?.id === standard.data?.id ? undefined : entry?.id;
  const chosen = usePortfolioDetailQuery(chosenId);
  // the user may have deleted it on another phone
  const isGone = isNotFound(chosen.error) || chosen.data === null;
  const isChosen = chosenId !== undefined && !isGone;
  const { data, error, isFetching, refetch } = isChosen ? chosen : standard;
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
    /** Its name and id are known before it is there. */
    entry: portfolio ?? (isChosen ? entry : undefined),
    isFetching,
    hasFailed: Boolean(error),
    refresh,
    /** Without one the default portfolio is shown again. */
    choose: (next?: PortfoListModel) => setChoice({ entry: next, session }),
  };
};
