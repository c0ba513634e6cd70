import type { ReactNode } from 'react';

import type { Numeric } from '@/data/coins/numeric';
import type { PriceTick } from '@/data/coins/priceTick';

import { useCoinChannel } from './useCoinChannel';

type Props<Id extends Numeric> = {
  id: Id;
  isFocused: boolean;
  onPriceUpdate: (id: Id, tick: PriceTick) => void;
  children?: ReactNode;
};

/** Follows the prices of one coin for the screen that it surrounds. */
export const ItemWebSocketManager = <Id extends Numeric>({ id, isFocused, onPriceUpdate, children }: Props<Id>) => {
  useCoinChannel({ id, isFocused, onTick: (tick) => onPriceUpdate(id, tick) });
  return children;
};
