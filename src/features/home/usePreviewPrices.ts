import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useCoinListWebSocket } from '@/data/live/coinListSubscription';
import { hasLivePrice } from '@/data/live/visiblePage';
import { getHomeMarketPreview, type HomeMarketAsset } from '@/features/coins';
import { LayoutConstants } from '@/ui/layout/constants';

type Options = {
  /** Of the chosen market. */
  assets: HomeMarketAsset[] | undefined;
  isFocused: boolean;
  /** The page's own scroll handler. */
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
};

/** Keeps the rows of the shown preview live; the page connects the returned handlers to its scroll view. */
export const usePreviewPrices = ({ assets, isFocused, onScroll }: Options) => {
  const coins = getHomeMarketPreview(assets ?? []);
  return useCoinListWebSocket({
    coins,
    isFocused: isFocused && coins.some(hasLivePrice),
    itemHeight: LayoutConstants.COIN_ITEM_HEIGHT,
    // one page: all rows stay live wherever the page is scrolled to
    pageSize: coins.length,
    onScroll,
  });
};
