import type { PanGesture } from 'react-native-gesture-handler';

import type { MarketKind } from '@/data/coins/marketKind';
import { useCoinPriceUpdates } from '@/data/live/coinUpdates';
import type { Navigation } from '@/ui/navigation/routes';

import type { ListCoin } from '../models';
import { useCoinRowActions } from '../useCoinRowActions';
import { BannerCoinItem } from './BannerCoinItem';
import { CoinItemContent } from './CoinItemContent';
import { CoinItemMarketContent } from './CoinItemMarketContent';

type Props = {
  /** A coin or a sponsored row. */
  coin: ListCoin;
  /** Without it a press opens nothing. */
  navigation?: Navigation;
  /** Position in the list, from 0. */
  index?: number;
  /** Period of the change column. */
  timeKey?: string;
  /** Draws the row of the market table. */
  marketKind?: MarketKind;
  /** Called before the coin opens. */
  onPress?: (coin: ListCoin) => void;
  /** The long press. */
  onOpenBookmarkModal?: (coin: ListCoin) => void;
  /** Allows the long press on coins without market data. */
  enableLogPress?: boolean;
  hideBuyBtn?: boolean;
  showDragHandle?: boolean;
  isDragging?: boolean;
  dragHandleGesture?: PanGesture;
};

/** The row of every coin list, with live prices. */
export const CoinItem = ({
  coin: listed,
  navigation,
  index = 0,
  timeKey = '24h',
  marketKind,
  onPress,
  onOpenBookmarkModal,
  enableLogPress = false,
  hideBuyBtn = false,
  showDragHandle = false,
  isDragging = false,
  dragHandleGesture,
}: Props) => {
  const coin = useCoinPriceUpdates(listed);
  const actions = useCoinRowActions({
    coin,
    navigation,
    marketKind,
    isDragging,
    enableLogPress,
    onPress,
    onOpenBookmarkModal,
  });
  const body = { coin, timeKey, hideBuyBtn, ...actions };

  if (coin.banner_destination) return <BannerCoinItem item={coin} />;
  if (marketKind) {
    const disabled = Boolean(coin.deprecated) || isDragging;
    return <CoinItemMarketContent {...body} kind={marketKind} index={index} disabled={disabled} />;
  }
  return (
    <CoinItemContent
      {...body}
      showDragHandle={showDragHandle}
      isDragging={isDragging}
      dragHandleGesture={dragHandleGesture}
    />
  );
};
