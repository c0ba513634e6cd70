import { type ReactElement, useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, RefreshControlProps } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import ReorderableList, { reorderItems, useReorderableDrag } from 'react-native-reorderable-list';
import { scheduleOnRN } from 'react-native-worklets';

import { useTranlator } from '@/core/language/language';
import { outOf } from '@/core/language/outOf';
import { useTheme } from '@/core/theme/theme';
import type { CoinModel } from '@/data/coins/coin';
import { useCoinListWebSocket } from '@/data/live/coinListSubscription';
import type { RowGrip } from '@/features/coins';
import { announce } from '@/platform/announce';

const POST_DROP_SETTLE_MS = 300;
/** By then a row that was let go has long slid into its place. */
const ARRIVAL_MS = 800;

/** The library would let other rows shine through the lifted one. */
const SOLID = { opacity: 1 };

type RowProps = {
  coin: CoinModel;
  index: number;
  /** The place of the row that is off the ground; -1 when none is. */
  lifted: SharedValue<number>;
  place: string;
  onMove: (id: number, places: 1 | -1) => void;
  renderItem: (coin: CoinModel, grip: RowGrip) => ReactElement;
};

const Row = ({ coin, index, lifted, place, onMove, renderItem }: RowProps) => {
  const { color } = useTheme();
  const lift = useReorderableDrag();
  const grip = { lift, move: (places: 1 | -1) => onMove(coin.id, places), place };
  const { COLOR_SURFACE_100: ground, COLOR_SURFACE_200: raised } = color;
  const style = useAnimatedStyle(() => ({ backgroundColor: lifted.get() === index ? raised : ground }));
  return <Animated.View style={style}>{renderItem(coin, grip)}</Animated.View>;
};

type Props = {
  coins: CoinModel[];
  /** Prices are followed only while the screen is looked at. */
  isFocused: boolean;
  itemHeight: number;
  /** What stands above the first row. */
  headerHeight: number;
  /** Draws a row with its handle. */
  renderItem: RowProps['renderItem'];
  /** Takes the coins in their new order, as soon as a row is let go or moved by a place. */
  onDragEnd: (coins: CoinModel[]) => void;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  ListHeaderComponent: ReactElement;
  ListEmptyComponent: ReactElement;
  refreshControl: ReactElement<RefreshControlProps>;
};

/** A coin list whose rows are put in order by hand. While one is moved, prices wait. */
export const DraggableListWebSocketManager = ({
  coins,
  isFocused,
  itemHeight,
  headerHeight,
  renderItem,
  onDragEnd,
  onScroll,
  ...props
}: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  const lifted = useSharedValue(-1);
  // from the lifting of a row until it has come to rest nothing else may change the list
  const [held, setHeld] = useState<CoinModel[]>();
  const shown = held ?? coins;
  const ordered = useRef<CoinModel[]>(undefined);
  const [generation, setGeneration] = useState(0);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const viewportHeight = useRef(10 * itemHeight);
  const prices = useCoinListWebSocket({ coins: shown, isFocused, itemHeight, headerHeight, onScroll });
  useEffect(() => () => clearTimeout(settling.current), []);

  const getScrollEvent = (y: number) => {
    const nativeEvent = { contentOffset: { x: 0, y }, layoutMeasurement: { width: 0, height: viewportHeight.current } };
    return { nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>;
  };
  const scroll = (y: number) => prices.handleScroll(getScrollEvent(y));
  const handleScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => scheduleOnRN(scroll, contentOffset.y),
  });

  // operations that stay the same, or the lifting of one row would draw all others again
  const latest = useRef({ shown, onDragEnd });
  useEffect(() => {
    latest.current = { shown, onDragEnd };
  });
  const lift = () => {
    clearTimeout(settling.current);
    setHeld(latest.current.shown);
    prices.handleDragBegin();
  };
  const rest = () => {
    setHeld(undefined);
    prices.handleDragEnd();
  };
  const drop = (from: number, to: number) => {
    if (from === to) {
      settling.current = setTimeout(rest, POST_DROP_SETTLE_MS);
      return;
    }
    ordered.current = reorderItems(latest.current.shown, from, to);
    latest.current.onDragEnd(ordered.current);
    // a row that is let go on the very point where it belongs never arrives there for the library, which then leaves the
    // rows as they were moved: new ones take their place
    settling.current = setTimeout(() => {
      setGeneration((former) => former + 1);
      rest();
    }, ARRIVAL_MS);
  };
  const move = (id: number, places: 1 | -1) => {
    const { shown: rows } = latest.current;
    const from = rows.findIndex((row) => row.id === id);
    if (from < 0) return;
    const to = Math.min(rows.length - 1, Math.max(0, from + places));
    if (to !== from) latest.current.onDragEnd(reorderItems(rows, from, to));
    announce(outOf(to + 1, rows.length, language));
  };
  const arrive = () => {
    clearTimeout(settling.current);
    setHeld(ordered.current);
    settling.current = setTimeout(rest, POST_DROP_SETTLE_MS);
  };

  return (
    <ReorderableList
      {...props}
      data={shown}
      keyExtractor={({ id }) => `${id} ${generation}`}
      renderItem={({ item, index }) => (
        <Row
          coin={item}
          index={index}
          lifted={lifted}
          place={outOf(index + 1, shown.length, language)}
          onMove={move}
          renderItem={renderItem}
        />
      )}
      onDragStart={({ index }) => {
        'worklet';
        lifted.set(index);
        scheduleOnRN(lift);
      }}
      onDragEnd={({ from, to }) => {
        'worklet';
        lifted.set(-1);
        scheduleOnRN(drop, from, to);
      }}
      onReorder={arrive}
      onScroll={handleScroll}
      onScrollBeginDrag={prices.handleScrollBegin}
      onMomentumScrollBegin={prices.handleScrollBegin}
      onScrollEndDrag={prices.handleScrollEnd}
      onMomentumScrollEnd={prices.handleScrollEnd}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => {
        viewportHeight.current = nativeEvent.layout.height;
      }}
      getItemLayout={(_coins, index) => ({ length: itemHeight, offset: headerHeight + itemHeight * index, index })}
      cellAnimations={SOLID}
      autoscrollThreshold={0.2}
      style={{ flex: 1, backgroundColor: color.COLOR_SURFACE_100 }}
    />
  );
};
