import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { readNumber } from '@/data/requests/readers';
import { useLiveTether } from '@/features/coins';

import { useCalculatorMarketQuery } from './queries';

/** What a dollar costs in Toman; a header without the rate leaves the last one. */
export const useDollarRate = () => {
  const isFocused = useIsFocused();
  const tether = useLiveTether(useCalculatorMarketQuery(isFocused).data?.tether, isFocused);
  const current = readNumber(tether?.price_irt);
  const [rate, setRate] = useState(current || null);
  if (current && current !== rate) setRate(current);
  return rate;
};
