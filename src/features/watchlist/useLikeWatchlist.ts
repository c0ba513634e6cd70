import { useNavigation } from '@react-navigation/native';

import type { Numeric } from '@/data/coins/numeric';
import { readRecord } from '@/data/requests/readers';
import { useProfileData } from '@/features/profile';
import { openLoginSoon } from '@/ui/navigation/openLoginSoon';

import { changeWatchlistLike } from './mutations';

/** Other failures show by themselves: the like is undone. */
const leadToSignIn = (failure: unknown) => {
  if (readRecord(failure).status === 401) openLoginSoon();
};

/** Gives the like button's operation: it takes a list and whether the user likes it from now on. */
export const useLikeWatchlist = () => {
  const navigation = useNavigation();
  const isKnown = useProfileData().user_id !== 0;
  return (watchlistId: Numeric, liked: boolean) => {
    if (!isKnown) {
      navigation.navigate('Login');
      return;
    }
    changeWatchlistLike({ id: String(watchlistId), former: !liked, value: liked }).catch(leadToSignIn);
  };
};
