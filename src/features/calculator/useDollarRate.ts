import { useState } from 'react';

import { readNumeric } from '@/data/coins/numeric';
import { useMarketHeaderQuery } from '@/features/coins';

/** What a dollar costs in Toman; a header without the rate leaves the last one. */
export const useDollarRate = () => {
  const current = readNumeric(useMarketHeaderQuery().data.tether.price_irt);
  const [rate, setRate] = useState(current || null);
  if (current && current !== rate) setRate(current);
  return rate;
};
