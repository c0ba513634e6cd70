import { useIsFocused, useNavigation } from '@react-navigation/native';

import { useCoinListWebSocket } from '@/data/live/coinListSubscription';
import { ListWebSocketManager } from '@/features/coinLists';
import { CoinColumns, CoinItem } from '@/features/coins';
import { BookmarkSheet, useWatchlistActions } from '@/features/watchlist';
import { LayoutConstants } from '@/ui/layout/constants';
import type { Navigation } from '@/ui/navigation/routes';

import type { SearchCoinResult } from '../models';
import { addRecent } from '../recents';

const ROW = LayoutConstants.COIN_ITEM_HEIGHT;

/** A row of the search: whoever opens its coin finds it among the recent ones. */
const useCoinRow = () => {
  const navigation = useNavigation<Navigation>();
  const bookmarks = useWatchlistActions();
  const { handleOpenModal } = bookmarks;
  return {
    sheet: <BookmarkSheet actions={bookmarks} />,
    renderCoin: (coin: SearchCoinResult, index: number) => (
      <CoinItem
        key={coin.id}
        coin={coin}
        index={index}
        navigation={navigation}
        // the search does not know the coin's page to buy on
        hideBuyBtn
        onPress={addRecent}
        onOpenBookmarkModal={handleOpenModal}
      />
    ),
  };
};

/** The few coins of a preview, with live prices. */
export const CoinPreview = ({ coins }: { coins: SearchCoinResult[] }) => {
  const isFocused = useIsFocused();
  const { renderCoin, sheet } = useCoinRow();
  useCoinListWebSocket({ coins, isFocused, itemHeight: ROW, pageSize: coins.length, headerHeight: 0 });
  return (
    <>
      <CoinColumns coins={coins}>{coins.map(renderCoin)}</CoinColumns>
      {sheet}
    </>
  );
};

type Props = { coins: SearchCoinResult[]; bottomInset: number };

/** All coins that were found, with live prices. */
export const CoinResults = ({ coins, bottomInset }: Props) => {
  const isFocused = useIsFocused();
  const { renderCoin, sheet } = useCoinRow();
  return (
    <>
      <ListWebSocketManager
        coins={coins}
        isFocused={isFocused}
        estimatedItemSize={ROW}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        renderItem={({ item, index }) => renderCoin(item, index)}
        contentContainerStyle={{ paddingBottom: bottomInset }}
      />
      {sheet}
    </>
  );
};
