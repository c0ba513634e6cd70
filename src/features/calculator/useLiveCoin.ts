import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { applyCoinSocketUpdate } from '@/data/live/coinUpdates';
import { useCoinChannel } from '@/data/live/useCoinChannel';

import type { CalculatorCoin } from './useConverterCoins';

/** The asset with the prices that have come since its record was fetched: other pages show them too. */
export const useLiveCoin = (fetched?: CalculatorCoin) => {
  const isFocused = useIsFocused();
  const [live, setLive] = useState({ fetched, coin: fetched });
  const coin = live.fetched === fetched ? live.coin : fetched;
  useCoinChannel({
    id: fetched?.id,
    isFocused,
    onTick: (tick) => setLive({ fetched, coin: coin && applyCoinSocketUpdate(coin, tick) }),
  });
  return coin;
};
