import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { readNumber } from '@/data/requests/readers';

import { useCalculatorMarketQuery } from './queries';

/** What a dollar costs in Toman; a header without the rate leaves the last one. */
export const useDollarRate = () => {
  const current = readNumber(useCalculatorMarketQuery(useIsFocused()).data?.tether?.price_irt);
  const [rate, setRate] = useState(current || null);
  if (current && current !== rate) setRate(current);
  return rate;
};
