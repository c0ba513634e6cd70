import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

type PagedQuery = Pick<
  UseInfiniteQueryResult,
  'isError' | 'isFetching' | 'isFetchingNextPage' | 'isFetchNextPageError' | 'errorUpdatedAt'
> & { refetch: () => Promise<unknown>; renew?: (reserve: number) => Promise<unknown> };

/**
 * A list that could not be renewed is read on all the same. The next page that comes tells that the network is back, and
 * makes the whole list count as fresh: what is older is then asked for once more. Gives when a renewal has failed that
 * somebody waits for.
 */
export const useOwedRenewal = (query: PagedQuery) => {
  const { isError, isFetching, isFetchingNextPage, isFetchNextPageError, errorUpdatedAt } = query;
  const isOwed = useRef(false);
  const wasNextPage = useRef(false);
  const [quietUntil, setQuietUntil] = useState(0);

  const renew = useEffectEvent(async () => {
    setQuietUntil(Infinity);
    // new rows may have pushed down those in sight
    await (query.renew ? query.renew(1) : query.refetch());
    setQuietUntil(Date.now());
  });

  useEffect(() => {
    if (isFetching) {
      wasNextPage.current = isFetchingNextPage;
    } else if (isError) {
      isOwed.current ||= !isFetchNextPageError;
    } else {
      const isDue = isOwed.current && wasNextPage.current;
      isOwed.current = false;
      if (isDue) void renew();
    }
  }, [isFetching, isFetchingNextPage, isError, isFetchNextPageError]);

  return isError && !isFetching && !isFetchNextPageError && errorUpdatedAt > quietUntil ? errorUpdatedAt : 0;
};
