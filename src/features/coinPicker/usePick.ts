import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { CoinDetailModel } from '@/data/coins/coin';
import type { Routes } from '@/ui/navigation/routes';
import { useLeaveWhenDone } from '@/ui/navigation/useLeaveWhenDone';

import type { ChooseAsset } from './models';
import { useAddPickedCoins } from './useAddPickedCoins';

/** What a pick leads to, as the page that opened the picker asked for. */
export const usePick = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'ChooseCoins'>>();
  const [picked, setPicked] = useState<number[]>([]);
  const [isDone, setDone] = useState(false);
  const list = params.multiSelected ? params.watchlistSelected : undefined;
  const { pending, requestAddToWatchList, requestAddWatchListDefault } = useAddPickedCoins(list?.name);

  useLeaveWhenDone(isDone, navigation.goBack);

  const pick = (asset: ChooseAsset) => {
    if (params.multiSelected) {
      // what is being added is settled
      if (pending || isDone) return;
      setPicked((ids) => (ids.includes(asset.id) ? ids.filter((id) => id !== asset.id) : [...ids, asset.id]));
    } else if (params.callbackData) {
      params.callbackData(params.id, asset);
      navigation.goBack();
    } else if (params.addStatus === 'addTrans') {
      navigation.navigate('AddTransaction', { type: 'add', portfolio: params.portfoSelected, coinItem: asset });
    } else if (params.addStatus === 'AddAlarm') {
      navigation.navigate('AddAlarms', { type: 'add', coinItem: asset });
    } else if (params.addStatus === 'createIdea') {
      navigation.navigate('CreateTopic', { coin: CoinDetailModel(asset), action: 'createIdea', needResetCoin: true });
    }
  };

  /** Adds to the list that the picker was opened for; after a sign-in the picks become the user's first list. */
  const addPicked = async () => {
    if (!params.multiSelected || isDone) return;
    const add = () =>
      list ? requestAddToWatchList(String(list.watchlist_id), picked) : requestAddWatchListDefault({ assets: picked });
    setDone(!picked.length || (await add()));
  };

  return { picked, pick, addPicked, pending };
};
