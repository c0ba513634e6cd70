import { useIsFocused } from '@react-navigation/native';

import { defaultFormatters } from '@/core/numbers/formatters';
import { useLiveTether, useMarketHeaderQuery } from '@/features/coins';

import { TetherRateNote } from './TetherRateNote';

/** The rate of now, the same as on the home page. */
export const LiveTetherNote = ({ color }: { color: string }) => {
  const rate = useLiveTether(useMarketHeaderQuery().data.tether, useIsFocused())?.price_irt;
  return Number(rate) > 0 && <TetherRateNote value={defaultFormatters.format(rate, 'toman')} color={color} />;
};
