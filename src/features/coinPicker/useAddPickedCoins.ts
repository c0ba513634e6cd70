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
      return true;
    } catch (failure) {
      handleError(failure);
      return false;
    }
  };

  return {
    pending: add.isPending || create.isPending,
    requestAddToWatchList: async (watchlistId: string, assets: number[]) => {
      const isDone = await settle(add.mutateAsync({ watchlistId, assets }));
      if (isDone) toast({ type: 'success', message: value.all_bookmark_added });
      return isDone;
    },
    requestAddWatchListDefault: ({ assets }: { assets: number[] }) => settle(create.mutateAsync({ assets })),
  };
};
