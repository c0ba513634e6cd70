import { type Ref, useImperativeHandle, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, useWindowDimensions } from 'react-native';

import type { MarketKind } from '@/data/coins/marketKind';
import { useCoinListWebSocket } from '@/data/live/coinListSubscription';
import { CoinColumns, getCoinListItemKey, getCoinListItemType, type ListCoin } from '@/features/coins';
import { LongList, type LongListProps, type LongListRef } from '@/ui/layout/LongList';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export type CoinListHandle = { scrollToOffset: (target: { offset: number; animated?: boolean }) => void };

type Props<Coin extends ListCoin> = Omit<LongListProps<Coin>, 'data' | 'ref' | 'onScroll' | 'onScrollBeginDrag'> & {
  ref?: Ref<CoinListHandle>;
  coins: Coin[];
  /** Prices are followed only while the screen is looked at. */
  isFocused: boolean;
  /** A new value, such as the time of the last fetch, chooses the coins to follow anew. */
  refreshListDate?: number;
  /** As in the rows: of the market table, and the period of its change column. */
  marketKind?: MarketKind;
  timeKey?: string;
  /** The height of a row. */
  estimatedItemSize: number;
  /** What stands above the first row. */
  headerHeight?: number;
  onScroll?: (event: ScrollEvent) => void;
  onScrollBeginDrag?: (event: ScrollEvent) => void;
};

/** The recycling list of every coin list: its rows on screen receive live prices. */
export const ListWebSocketManager = <Coin extends ListCoin>({
  ref,
  coins,
  isFocused,
  refreshListDate,
  estimatedItemSize,
  headerHeight = 0,
  onScroll,
  onScrollBeginDrag,
  drawDistance,
  marketKind,
  timeKey,
  ...props
}: Props<Coin>) => {
  const { height } = useWindowDimensions();
  const list = useRef<LongListRef>(null);
  useImperativeHandle(ref, () => ({ scrollToOffset: (target) => void list.current?.scrollToOffset(target) }));

  const { handleScroll, handleScrollBegin, handleScrollEnd } = useCoinListWebSocket({
    coins,
    isFocused,
    refreshListDate,
    itemHeight: estimatedItemSize,
    pageSize: 50,
    headerHeight,
    onScroll,
  });

  return (
    <CoinColumns coins={coins} marketKind={marketKind} timeKey={timeKey}>
      <LongList
        keyExtractor={getCoinListItemKey}
        getItemType={getCoinListItemType}
        drawDistance={drawDistance ?? height}
        scrollEventThrottle={16}
        // coins change places with every refresh: the list stays where it is and does not follow one of them
        maintainVisibleContentPosition={false}
        estimatedItemSize={estimatedItemSize}
        getFixedItemSize={(coin) => (coin.banner_destination ? undefined : estimatedItemSize)}
        {...props}
        ref={list}
        data={coins}
        onScroll={handleScroll}
        onScrollBeginDrag={(event) => {
          handleScrollBegin();
          onScrollBeginDrag?.(event);
        }}
        onMomentumScrollBegin={handleScrollBegin}
        onScrollEndDrag={handleScrollEnd}
        onMomentumScrollEnd={handleScrollEnd}
      />
    </CoinColumns>
  );
};
