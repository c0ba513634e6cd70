import type { Numeric } from '@/data/coins/numeric';
import { getStatus } from '@/data/requests/errors';
import { openLoginSoon } from '@/ui/navigation/openLoginSoon';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';

import { changeWatchlistLike } from './mutations';

/** Other failures show by themselves: the like is undone. */
const leadToSignIn = (failure: unknown) => {
  if (getStatus(failure) === 401) openLoginSoon();
};

/** Gives the like button's operation: it takes a list and whether the user likes it from now on. */
export const useLikeWatchlist = () => {
  const requireSignIn = useRequireSignIn();
  return (watchlistId: Numeric, liked: boolean) => {
    if (!requireSignIn()) return;
    changeWatchlistLike({ id: String(watchlistId), former: !liked, value: liked }).catch(leadToSignIn);
  };
};
