import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import type { Numeric } from '@/data/coins/numeric';

import { useUpdateWatchlistOrderMutation } from './mutations';
import { createOrderSaver } from './orderSaver';
import { setWatchlistOrder } from './queries';
import { showOrder } from './sendOrder';

/**
 * Gives the operation that keeps a new order of the list on screen. It is sent a moment later, or at once when the user
 * leaves the list, the page or the app.
 */
export const useWatchlistOrderSave = (watchlistId?: Numeric) => {
  const queryClient = useQueryClient();
  const isFocused = useIsFocused();
  const { mutate } = useUpdateWatchlistOrderMutation();
  const [saver] = useState(() => createOrderSaver(mutate));

  useEffect(() => (isFocused && watchlistId ? saver.flush : undefined), [saver, isFocused, watchlistId]);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') saver.flush();
    });
    return () => subscription.remove();
  }, [saver]);

  return (assets: number[]) => {
    if (!watchlistId) return;
    const order = { watchlistId, assets };
    // a reply on its way has the former one, and so has whatever is written while that is still being shown
    showOrder(order);
    setWatchlistOrder(queryClient, order);
    saver.queue(order);
  };
};
