import { useIsFocused } from '@react-navigation/native';

import type { CoinDetailModel, CoinModel } from '@/data/coins/coin';
import { applyCoinSocketUpdate } from '@/data/live/coinUpdates';
import { useLiveRecord } from '@/data/live/useLiveRecord';

export type CalculatorCoin = CoinModel | CoinDetailModel;

/** The asset with the prices that other pages show too. */
export const useLiveCoin = (fetched?: CalculatorCoin) =>
  useLiveRecord({ fetched, isFocused: useIsFocused(), apply: applyCoinSocketUpdate<CalculatorCoin> });
