import type { MarketKind } from '@/data/coins/marketKind';
import { useCoinPriceUpdates } from '@/data/live/coinUpdates';
import type { Navigation } from '@/ui/navigation/routes';

import type { ListCoin, RowGrip } from '../models';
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
  /** Gives the row a handle in place of the buy button. */
  grip?: RowGrip;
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
  grip,
}: Props) => {
  const coin = useCoinPriceUpdates(listed);
  const actions = useCoinRowActions({
    coin,
    navigation,
    marketKind,
    enableLogPress,
    onPress,
    onOpenBookmarkModal,
  });
  const body = { coin, timeKey, hideBuyBtn, ...actions };

  if (coin.banner_destination) return <BannerCoinItem item={coin} />;
  if (marketKind) {
    const disabled = Boolean(coin.deprecated);
    return <CoinItemMarketContent {...body} kind={marketKind} index={index} disabled={disabled} />;
  }
  return <CoinItemContent {...body} grip={grip} />;
};
