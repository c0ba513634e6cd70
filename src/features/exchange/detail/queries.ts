/*
 * Loads the record of one exchange and sends the stars a user gives it. Both sides meet in the
 * cache: a rating that went through is written into the cached records of that exchange, which are
 * then marked stale and loaded again where they are in use.
 */
import { queryOptions, useMutation, useQueryClient } from '@tanstack/react-query';

import { figures, keepFor, STALE } from '@/data/cache/freshness';
import { useQuery } from '@/data/cache/queries';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { sendAndCheck } from '@/data/changes/sendAndCheck';
import type { Numeric } from '@/data/coins/numeric';
import { isRetryableRequestError, retryOnce } from '@/data/requests/errors';

import type { ExchangeDetailModel } from '../models';
import type { Stars } from '../rating';
import { apiGetExchangeDetail, apiRateExchange } from './api';

const getExchangeDetailQueryOptions = (idOrSlug: Numeric) =>
  queryOptions({
    queryKey: QUERY_KEYS.public.exchangeDetail(idOrSlug),
    // Passing the signal on lets a query that nobody needs any more abort its request.
    queryFn: ({ signal }) => apiGetExchangeDetail(idOrSlug, signal),
    ...keepFor(STALE.MINUTES.FIVE),
    ...figures,
  });

/**
 * An empty slug or an id of 0 sends no request.
 */
export const useExchangeDetailQuery = (idOrSlug: Numeric) =>
  useQuery({ ...getExchangeDetailQueryOptions(idOrSlug), enabled: Boolean(idOrSlug) });

/** An exchange may be open by its id and by its slug. */
const allDetails = { queryKey: QUERY_KEYS.public.exchangeDetail('').slice(0, -1) };

type Rating = { exchangeId: number; stars: Stars };

/**
 * The second function reads the record again to learn whether the stars arrived, and answers true
 * or undefined, never false.
 */
const rateExchange = ({ exchangeId, stars }: Rating) =>
  sendAndCheck<unknown>(
    () => apiRateExchange(exchangeId, stars),
    async () => {
      const { rating } = await apiGetExchangeDetail(exchangeId);
      return rating.user_exchange_rate === stars || undefined;
    },
  );

/** Is at work until the exchange has been loaded with its new rating. */
export const useRateExchangeMutation = () => {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: rateExchange,
    retry: retryOnce,
    onSuccess: (_reply, { exchangeId, stars }) => {
      // One exchange can be cached under its id and under its slug, so records are matched by the
      // id inside them. Other entries are returned as they are.
      queryClient.setQueriesData<ExchangeDetailModel>(allDetails, (exchange) =>
        exchange?.id === exchangeId
          ? { ...exchange, rating: { ...exchange.rating, user_exchange_rate: stars } }
          : exchange,
      );
      // The returned promise is what keeps the mutation pending while the records load.
      return queryClient.invalidateQueries(allDetails);
    },
    // Nothing is returned here, so the failure is reported without waiting for the reload.
    onError: (failure) => {
      // the server may hold what is no longer shown
      if (isRetryableRequestError(failure)) void queryClient.invalidateQueries(allDetails);
    },
  });
};
