import { useNavigation } from '@react-navigation/native';

import type { Numeric } from '@/data/coins/numeric';
import { readRecord } from '@/data/requests/readers';
import { useIsSignedIn } from '@/data/session/owner';
import { openLoginSoon } from '@/ui/navigation/openLoginSoon';

import { changeWatchlistLike } from './mutations';

/** Other failures show by themselves: the like is undone. */
const leadToSignIn = (failure: unknown) => {
  if (readRecord(failure).status === 401) openLoginSoon();
};

/** Gives the like button's operation: it takes a list and whether the user likes it from now on. */
export const useLikeWatchlist = () => {
  const navigation = useNavigation();
  const isSignedIn = useIsSignedIn();
  return (watchlistId: Numeric, liked: boolean) => {
    if (!isSignedIn) {
      navigation.navigate('Login');
      return;
    }
    changeWatchlistLike({ id: String(watchlistId), former: !liked, value: liked }).catch(leadToSignIn);
  };
};
