import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import type { CoinModel } from '@/data/coins/coin';

import { useNewestCoinQuery } from './queries';
import type { CalculatorCoin } from './useLiveCoin';
import { useLiveCoin } from './useLiveCoin';

/** The asset of the investment: the converter's first one until another is picked. */
export const useInvestmentCoin = (first?: CalculatorCoin) => {
  const [picked, choose] = useState<CoinModel>();
  // what the picker knows of it grows old
  const { data: newest } = useNewestCoinQuery(picked?.id ?? null, useIsFocused());
  const live = useLiveCoin(newest?.id ? newest : picked);
  return { coin: live ?? first, choose };
};
