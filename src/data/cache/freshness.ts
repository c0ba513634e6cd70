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

/** Options of a query that is asked once and then kept for this long: only a pull or "try again" asks anew. */
export const keepFor = (time: number) =>
  ({
    staleTime: time,
    gcTime: time,
    refetchOnMount: false,
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
  }) as const;
