/*
 * Chooses the record that an exchange's page shows and keeps the shared current exchange in step
 * with it. The hook fetches by id or slug, writes the fetched record into the context while the
 * screen has focus, and lets `getDisplayedExchange` bridge the wait.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import type { Numeric } from '@/data/coins/numeric';
import { isNotFound } from '@/data/requests/errors';

import { useExchangeContext } from '../currentExchange';
import { ExchangeDetailModel } from '../models';
import { useExchangeDetailQuery } from './queries';

type Sources = { idOrSlug: Numeric; fetched?: ExchangeDetailModel; current: ExchangeDetailModel };

/** What an exchange's page shows: its own record, before it has arrived the exchange in view if it is the same one. */
export const getDisplayedExchange = ({ idOrSlug, fetched, current }: Sources): ExchangeDetailModel => {
  if (fetched) return fetched;
  // Compared as text, so 79 and '79' mean the same exchange.
  const isSame = [String(current.id), current.slug].includes(String(idOrSlug));
  // The id check keeps the empty record, with id 0 and slug '', from matching an `idOrSlug` of 0
  // or ''.
  if (!current.id || !isSame) return ExchangeDetailModel();
  // somebody else may have signed in meanwhile
  return { ...current, rating: { ...current.rating, user_exchange_rate: null } };
};

export const useDisplayedExchange = (idOrSlug: Numeric) => {
  const isFocused = useIsFocused();
  const { exchangeObject: current, setCurrentExchange, resetExchange } = useExchangeContext();
  const { data: fetched, error, refetch } = useExchangeDetailQuery(idOrSlug);

  useEffect(() => {
    // With several exchange pages on the stack only the focused one writes, and it writes again
    // when focus returns to it.
    if (isFocused && fetched) setCurrentExchange(fetched);
  }, [isFocused, fetched, setCurrentExchange]);
  // `resetExchange` is handed over as the cleanup, so it runs when the page unmounts, not when it
  // opens.
  useEffect(() => resetExchange, [resetExchange]);

  const exchange = getDisplayedExchange({ idOrSlug, fetched, current });
  // An error is no failure while there is something to show, unless the page's own record never
  // came and the server says that there is no such exchange.
  const isFailed = Boolean(error) && (!exchange.id || (!fetched && isNotFound(error)));
  return { exchange, isFailed, error, refetch };
};
