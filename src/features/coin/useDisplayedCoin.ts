import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { Numeric } from '@/data/coins/numeric';
import { seedLivePriceFromCoin } from '@/data/live/livePrices';
import { useCoinContext } from '@/features/coins';

import { getDisplayedCoin } from './displayedCoin';
import { useCoinDetailQuery } from './queries';

/** The coin of a screen, which is also the one that the app works on while the screen is on top. */
export const useDisplayedCoin = (idOrSlug: Numeric) => {
  const isFocused = useIsFocused();
  const { coinObject: current, setCurrentCoin, resetCoin } = useCoinContext();
  const { data: fetched, error, isFetching, refetch } = useCoinDetailQuery({ idOrSlug });
  const coin = getDisplayedCoin({ idOrSlug, fetched, current });
  const fetchedId = fetched?.id;

  useEffect(() => {
    seedLivePriceFromCoin(fetched);
  }, [fetched]);

  const publish = useEffectEvent(() => setCurrentCoin(coin));
  useEffect(() => {
    if (isFocused && fetched?.id) publish();
  }, [isFocused, fetched]);
  useEffect(() => (fetchedId ? () => resetCoin(fetchedId) : undefined), [fetchedId, resetCoin]);

  // a reply without a coin is a failure too
  return { coin, isFailed: !fetched?.id && !isFetching, error, refetch };
};
