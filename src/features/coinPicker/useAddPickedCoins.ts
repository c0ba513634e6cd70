/*
 * Wraps the two watchlist mutations so that the user is told the outcome and the caller gets a
 * boolean. usePick awaits that boolean to decide whether the picker is done, so a failed request
 * has to end in false, not in a throw.
 */
import { useTranlator } from '@/core/language/language';
import {
  describeWatchlist,
  useAddCoinsToWatchlistMutation,
  useCreateDefaultWatchlistMutation,
} from '@/features/watchlist';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

/** Puts the picked coins into the watchlist of this name, or makes the first one. Both operations tell whether that was done. */
export const useAddPickedCoins = (listName?: string) => {
  const toast = useToast();
  const { value, language } = useTranlator();
  const handleError = useErrorHandler();
  const add = useAddCoinsToWatchlistMutation();
  const create = useCreateDefaultWatchlistMutation();

  // The request is already running when it arrives here; mutateAsync rejects on failure, which
  // leads to the catch and skips the success toast.
  const settle = async (request: Promise<unknown>) => {
    try {
      await request;
    } catch (failure) {
      handleError(failure, { subject: describeWatchlist(listName, language) });
      return false;
    }
    toast({ type: 'success', message: value.all_bookmark_added });
    return true;
  };

  // pending covers both mutations, and usePick ignores presses while it is true, so the picks on
  // show stay those that were sent.
  return {
    pending: add.isPending || create.isPending,
    requestAddToWatchList: (watchlistId: string, assets: number[]) => settle(add.mutateAsync({ watchlistId, assets })),
    requestAddWatchListDefault: ({ assets }: { assets: number[] }) => settle(create.mutateAsync({ assets })),
  };
};
