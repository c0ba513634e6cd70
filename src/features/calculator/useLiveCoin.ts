import { useIsFocused } from '@react-navigation/native';

import { applyCoinSocketUpdate } from '@/data/live/coinUpdates';
import { useLiveRecord } from '@/data/live/useLiveRecord';

import type { CalculatorCoin } from './useConverterCoins';

/** The asset with the prices that other pages show too. */
export const useLiveCoin = (fetched?: CalculatorCoin) =>
  useLiveRecord({ fetched, isFocused: useIsFocused(), apply: applyCoinSocketUpdate<CalculatorCoin> });
