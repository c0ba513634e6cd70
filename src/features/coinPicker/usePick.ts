import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { CoinDetailModel } from '@/data/coins/coin';
import type { Routes } from '@/ui/navigation/routes';

import type { ChooseAsset } from './models';
import { useAddPickedCoins } from './useAddPickedCoins';

/** What a pick leads to, as the page that opened the picker asked for. */
export const usePick = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'ChooseCoins'>>();
  const [picked, setPicked] = useState<number[]>([]);
  const { pending, requestAddToWatchList, requestAddWatchListDefault } = useAddPickedCoins();

  const pick = (asset: ChooseAsset) => {
    if (params.multiSelected) {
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
    if (!params.multiSelected) return;
    const { watchlistSelected } = params;
    const add = () =>
      watchlistSelected
        ? requestAddToWatchList(String(watchlistSelected.watchlist_id), picked)
        : requestAddWatchListDefault({ assets: picked });
    const isDone = !picked.length || (await add());
    // by then the user may have left
    if (isDone && navigation.isFocused()) navigation.goBack();
  };

  return { picked, pick, addPicked, pending };
};
