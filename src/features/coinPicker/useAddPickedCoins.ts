import { useTranlator } from '@/core/language/language';
import { useAddCoinsToWatchlistMutation, useCreateDefaultWatchlistMutation } from '@/features/watchlist';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

/** Puts the picked coins into a watchlist. Both operations tell whether that was done. */
export const useAddPickedCoins = () => {
  const toast = useToast();
  const { value } = useTranlator();
  const handleError = useErrorHandler();
  const add = useAddCoinsToWatchlistMutation();
  const create = useCreateDefaultWatchlistMutation();

  const settle = async (request: Promise<unknown>) => {
    try {
      await request;
    } catch (failure) {
      handleError(failure);
      return false;
    }
    toast({ type: 'success', message: value.all_bookmark_added });
    return true;
  };

  return {
    pending: add.isPending || create.isPending,
    requestAddToWatchList: (watchlistId: string, assets: number[]) => settle(add.mutateAsync({ watchlistId, assets })),
    requestAddWatchListDefault: ({ assets }: { assets: number[] }) => settle(create.mutateAsync({ assets })),
  };
};
