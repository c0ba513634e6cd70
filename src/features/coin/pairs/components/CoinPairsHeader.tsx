import { useTranlator } from '@/core/language/language';

import { PairsHeader } from './PairsHeader';

export const CoinPairsHeader = () => {
  const { value } = useTranlator();
  return <PairsHeader height={34} size={10} identity={value.coin_pairs_exchange} price={value.price} />;
};
