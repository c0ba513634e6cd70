import { useEffect, useRef } from 'react';

import type { MarketKind } from '@/data/coins/marketKind';
import { seedLivePriceFromCoin } from '@/data/live/livePrices';
import type { Navigation } from '@/ui/navigation/routes';

import type { ListCoin } from './models';

export type CoinRow = {
  coin: ListCoin;
  navigation?: Navigation;
  marketKind?: MarketKind;
  /** Allows the long press on coins without market data. */
  enableLogPress: boolean;
  onPress?: (coin: ListCoin) => void;
  onOpenBookmarkModal?: (coin: ListCoin) => void;
};

const press = ({ coin, navigation, marketKind, onPress }: CoinRow) => {
  if (coin.deprecated) return;
  seedLivePriceFromCoin(coin);
  onPress?.(coin);
  if (!coin.id) return;
  const kind = marketKind && marketKind !== 'crypto' ? { marketKind } : undefined;
  navigation?.navigate('CoinDetail', { idOrSlug: coin.id, ...kind });
};

const longPress = ({ coin, enableLogPress, onOpenBookmarkModal }: CoinRow) => {
  if (!coin.deprecated || enableLogPress) onOpenBookmarkModal?.(coin);
};

const pressBuy = ({ coin, navigation }: CoinRow) => {
  if (coin.slug) navigation?.navigate('BestPriceBuyCoins', { slug: coin.slug });
};

/** A row's operations. They stay the same from tick to tick and act on what the row shows when they run. */
export const useCoinRowActions = (row: CoinRow) => {
  const latest = useRef(row);
  useEffect(() => {
    latest.current = row;
  });
  const hasLongPress = row.onOpenBookmarkModal && (!row.coin.deprecated || row.enableLogPress);
  const handleLongPress = () => longPress(latest.current);
  return {
    onPress: () => press(latest.current),
    onLongPress: hasLongPress ? handleLongPress : undefined,
    onPressBuy: () => pressBuy(latest.current),
  };
};
