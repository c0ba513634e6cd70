/*
 * Loads four pages of the market and shows their coins in one long list with live prices. The page
 * gives the loaded coins to the live subscription and passes it the scroll events of the list.
 * Each row then takes the updates for its own coin, so the list data itself stays as loaded.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { type CoinModel, readCoins } from '@/data/coins/coin';
import { useCoinListWebSocket } from '@/data/live/coinListSubscription';
import { useCoinPriceUpdates } from '@/data/live/coinUpdates';
import { Get } from '@/data/requests/http';
import { LongList } from '@/ui/layout/LongList';
import { AnimatedPriceText } from '@/ui/text/AnimatedPriceText';
import { Text } from '@/ui/text/Text';

/**
 * Used both for the style of a row and for the subscription's itemHeight. The two must agree,
 * since the subscription is told this height instead of measuring rows.
 */
const rowHeight = 64;

/**
 * The requests run at the same time, but Promise.all keeps the order 1 to 4, whichever reply comes
 * first. If one fails, the whole load fails and no partial list is shown.
 */
const loadCoins = async () => {
  const pages = await Promise.all(
    [1, 2, 3, 4].map((page) => Get({ url: '/market', query: { page, type: 'all' }, isPublic: true }).promise),
  );
  return pages.flatMap((page) => readCoins(page.data));
};

/**
 * The listed coin is the starting point and the hook returns the one to draw. An entry with a
 * banner_destination is a banner: it shows its title and no prices.
 */
const Row = ({ coin: listed }: { coin: CoinModel }) => {
  const coin = useCoinPriceUpdates(listed);
  const { color } = useTheme();
  const { language } = useTranlator();
  const direction = useDirection();
  return (
    <View style={[styles.row, direction.row, { borderColor: color.COLOR_SURFACE_300 }]}>
      <Text numberOfLines={1} style={[styles.name, direction.align, { color: color.COLOR_TEXT_500 }]}>
        {coin.banner_destination ? coin.title : getLocalizedLabel(coin, language)}
      </Text>
      {!coin.banner_destination && (
        <>
          <AnimatedPriceText identityKey={coin.id} value={coin.usd} template="usd" />
          <AnimatedPriceText identityKey={coin.id} value={coin.toman} template="toman" style={styles.toman} />
        </>
      )}
    </View>
  );
};

/** Every coin, moving with the market. */
export const Page = () => {
  const { data: coins = [] } = useQuery({ queryKey: ['develop', 'prices'], queryFn: loadCoins });
  const { color } = useTheme();
  // Dragging and momentum share the same begin and end handlers, so a fling that goes on after the
  // finger lifts is reported as scrolling too.
  const { handleScroll, handleScrollBegin, handleScrollEnd } = useCoinListWebSocket({
    coins,
    isFocused: true,
    itemHeight: rowHeight,
  });
  // An id of 0 or a missing one falls back to the position, such as row3, so that entries without
  // an id do not share a key.
  return (
    <LongList
      data={coins}
      keyExtractor={(coin, index) => String(coin.id || `row${index}`)}
      renderItem={({ item }) => <Row coin={item} />}
      ListHeaderComponent={
        <Text style={[styles.count, { color: color.COLOR_TEXT_300 }]}>{`${coins.length} coins`}</Text>
      }
      onScroll={handleScroll}
      onScrollBeginDrag={handleScrollBegin}
      onMomentumScrollBegin={handleScrollBegin}
      onScrollEndDrag={handleScrollEnd}
      onMomentumScrollEnd={handleScrollEnd}
    />
  );
};

/**
 * The fixed height includes the border, so a row takes exactly 64 points.
 */
const styles = StyleSheet.create({
  count: { padding: 16 },
  row: {
    height: rowHeight,
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  name: { flex: 1 },
  toman: { width: 130 },
});
