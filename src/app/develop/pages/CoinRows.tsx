/*
 * Shows long lists of coins for one market kind at a time, to see how the rows behave in bulk. The
 * chosen kind picks the request type and the way the reply is shaped into coins. Those coins are
 * repeated up to the wanted number and handed to the live list. Rows and the bookmark sheet work
 * on the same watchlist actions, so a press in a row can open the sheet below the list.
 */
import { useInfiniteQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import type { MarketKind } from '@/data/coins/marketKind';
import { ListWebSocketManager } from '@/features/coinLists';
import { CHOOSE_API_TYPE } from '@/features/coinPicker/models';
import { getChooseCoinsInfiniteQueryOptions } from '@/features/coinPicker/queries';
import { CoinItem, CoinItemSkeleton, coinsModifier } from '@/features/coins';
import { HomeMarketRowSkeleton } from '@/features/coins/components/HomeMarketRowSkeleton';
import { HomeMarketTableHeader } from '@/features/coins/components/HomeMarketTableHeader';
import { normalizeHomeMarketAssets } from '@/features/coins/homeMarket';
import type { ListCoin } from '@/features/coins/models';
import { BookmarkSheet, useWatchlistActions } from '@/features/watchlist';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

const ROWS = 2000;

const kinds = ['crypto', 'gold', 'fiat', 'plain'] as const;

/** The sample coins again and again, each time under new ids. */
const repeat = (coins: ListCoin[]) =>
  Array.from({ length: coins.length ? ROWS : 0 }, (_, index): ListCoin => {
    // The index always falls inside the array, since an empty one gives a length of 0 and this
    // callback never runs.
    const coin = coins[index % coins.length] as ListCoin;
    // With 3 coins, index 7 takes coin 1 in round 2, so its id grows by 2,000,000. Ids stay
    // distinct as long as those of the samples are distinct and less than a million apart.
    return { ...coin, id: coin.id + 1_000_000 * Math.floor(index / coins.length) };
  });

/**
 * Without a kind, the 'all' type is requested, the coins go through coinsModifier and the table
 * header is left out. No further page is asked for here; repeating what has arrived makes up the
 * number. The skeleton is the list's empty state, so it shows while loading and also when a reply
 * holds no coins.
 */
const Rows = ({ kind }: { kind?: MarketKind }) => {
  const type = CHOOSE_API_TYPE[kind ?? 'all'];
  const { data } = useInfiniteQuery(getChooseCoinsInfiniteQueryOptions({ type, search: '' }));
  const rows = data?.pages.flat();
  const coins = repeat(kind ? normalizeHomeMarketAssets(rows ?? [], kind) : coinsModifier({ data: rows }));
  const actions = useWatchlistActions();
  const { handleOpenModal } = actions;
  return (
    <View style={{ flex: 1 }}>
      {kind && <HomeMarketTableHeader kind={kind} />}
      <ListWebSocketManager
        marketKind={kind}
        coins={coins}
        isFocused
        estimatedItemSize={LayoutConstants.COIN_ITEM_HEIGHT}
        renderItem={({ item, index }) => (
          <CoinItem coin={item} index={index} marketKind={kind} onOpenBookmarkModal={handleOpenModal} enableLogPress />
        )}
        ListEmptyComponent={kind ? <HomeMarketRowSkeleton kind={kind} /> : <CoinItemSkeleton />}
      />
      <BookmarkSheet actions={actions} />
    </View>
  );
};

/** Two thousand rows of each kind. */
export const Page = () => {
  const { color } = useTheme();
  // The choice is also the key of Rows, so changing it mounts a new list, with no scroll position
  // or open sheet carried over. 'plain' is passed on as undefined.
  const [kind, setKind] = useState<(typeof kinds)[number]>('crypto');
  return (
    <View style={{ flex: 1 }}>
      <View style={{ flexDirection: 'row' }}>
        {kinds.map((each) => (
          <Pressable key={each} accessibilityRole="button" onPress={() => setKind(each)} style={{ padding: 12 }}>
            <Text style={{ color: each === kind ? color.COLOR_PRIMARY : color.COLOR_TEXT_300 }}>{each}</Text>
          </Pressable>
        ))}
      </View>
      <Rows key={kind} kind={kind === 'plain' ? undefined : kind} />
    </View>
  );
};
