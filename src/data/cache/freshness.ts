import type { Query } from '@tanstack/react-query';

import { isRetryableRequestError } from '@/data/requests/errors';

const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;

/** How long server data stay fresh, in milliseconds, by word. */
export const STALE = {
  SECONDS: { FIVE: 5 * second, THIRTY: 30 * second },
  MINUTES: { ONE: minute, FIVE: 5 * minute, TEN: 10 * minute, FIFTEEN: 15 * minute, THIRTY: 30 * minute },
  HOURS: { ONE: hour, FOUR: 4 * hour },
  DAYS: { ONE: 24 * hour },
} as const;

/** Options of a query that is asked once and then kept for this long: only a pull, "try again" or `invalidateQueries` asks anew. */
export const keepFor = (time: number) =>
  ({
    staleTime: time,
    gcTime: time,
    refetchOnMount: ({ state }: Pick<Query, 'state'>) => state.isInvalidated,
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
  }) as const;

/**
 * For prices and everything else that is told as of now. Old ones are marked when the app comes back, and renewed by
 * `useQuery` and `usePagedQuery` of this folder.
 */
export const figures = { meta: { isFigure: true }, refetchOnWindowFocus: false } as const;

/**
 * In how many milliseconds to ask again for what could not be loaded or renewed; undefined for everything else. The pause is
 * as long as the outage so far: 3 to 30 seconds, and up to 30 more for each further request that the last try made.
 */
export const getNextTry = ({ state }: Pick<Query, 'state'>) => {
  const isWanted = state.data === undefined || state.isInvalidated;
  // `error` may be what a quiet try was told since: a server in trouble does not have the last word
  if (!isWanted || !isRetryableRequestError(state.fetchFailureReason)) return undefined;
  // the clock may have been set back since
  const outage = Math.abs(Date.now() - state.errorUpdatedAt);
  return Math.min(Math.max(outage, 3 * second), 30 * second * state.fetchFailureCount);
};
