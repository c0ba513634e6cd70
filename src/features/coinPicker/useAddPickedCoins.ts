import { useTranlator } from '@/core/language/language';
import type { RequestError } from '@/data/requests/errors';
import { useAddCoinsToWatchlistMutation, useCreateDefaultWatchlistMutation } from '@/features/watchlist';
import { openLoginSoon } from '@/ui/navigation/openLoginSoon';
import { useToast } from '@/ui/toast/toast';

/** Puts the picked coins into a watchlist. Both operations tell whether that was done. */
export const useAddPickedCoins = () => {
  const toast = useToast();
  const { value } = useTranlator();
  const add = useAddCoinsToWatchlistMutation();
  const create = useCreateDefaultWatchlistMutation();

  const settle = async (request: Promise<unknown>) => {
    try {
      await request;
      return true;
    } catch (failure) {
      const { status } = failure as RequestError;
      if (status === 0) toast({ type: 'warning', message: value.network_error });
      if (status === 500) toast({ type: 'fail', message: value.server_error });
      if (status === 401) openLoginSoon();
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
