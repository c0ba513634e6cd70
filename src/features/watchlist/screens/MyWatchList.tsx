import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useIsSignedIn } from '@/data/session/owner';
import { AuthButton } from '@/ui/controls/AuthButton';
import { Icons } from '@/ui/icons/Icons';
import { Container } from '@/ui/layout/Container';
import { Loading } from '@/ui/loading/Loading';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';
import { Empty } from '@/ui/states/Empty';

import { SortListSheet } from '../components/SortListSheet';
import { WatchlistCollectionSheet } from '../components/WatchlistCollectionSheet';
import { WatchListCover } from '../components/WatchListCover';
import { WatchListHeader } from '../components/WatchListHeader';
import { WatchlistTable } from '../components/WatchlistTable';
import { WatchlistTopHeader } from '../components/WatchlistTopHeader';
import { OWN_ORDER } from '../order';
import { useShownWatchlist } from '../useShownWatchlist';
import { useWatchlistOrderSave } from '../useWatchlistOrderSave';

/** The user's own watchlists, one at a time. */
export const MyWatchList = () => {
  const navigation = useNavigation<Navigation>();
  const requireSignIn = useRequireSignIn();
  const { value } = useTranlator();
  const isSignedIn = useIsSignedIn();
  const { watchlist, isFetching, hasFailed, isOpening, refresh, choose } = useShownWatchlist();
  const saveOrder = useWatchlistOrderSave(watchlist?.watchlist_id);
  const [sheet, setSheet] = useState<'lists' | 'period'>();
  const closeSheet = () => setSheet(undefined);

  const callbackWatchlist: Routes['WatchListCreateEdit']['callbackWatchlist'] = (change, watchlistId) => {
    if (change === 'delete' || watchlistId !== undefined) void choose(watchlistId);
  };
  const createWatchlist = () => {
    if (requireSignIn()) navigation.navigate('WatchListCreateEdit', { callbackWatchlist });
  };
  const openPublicWatchList = () => navigation.navigate('PublicWatchList');

  const renderPage = () => {
    if (watchlist) {
      return (
        <>
          <View style={[styles.page, isOpening && styles.former]}>
            <WatchlistTable
              watchlist={watchlist}
              firstSort={OWN_ORDER}
              figures={
                <WatchlistTopHeader
                  currentWatchlist={watchlist}
                  onPressName={() => setSheet('lists')}
                  onPressPeriod={() => setSheet('period')}
                  openPublicWatchList={openPublicWatchList}
                />
              }
              isFetching={isFetching}
              hasFailed={hasFailed}
              refresh={refresh}
              onReorder={saveOrder}
            />
          </View>
          {isOpening && (
            <View style={styles.loading}>
              <Loading size="small" />
            </View>
          )}
          <View style={styles.bar}>
            <AuthButton
              title={value.add_coin_watchlist}
              icon={Icons.Add}
              onPress={() =>
                navigation.navigate('ChooseCoins', {
                  coins: watchlist.coins,
                  watchlistSelected: watchlist,
                  multiSelected: true,
                })
              }
            />
          </View>
        </>
      );
    }
    if (isFetching) return <Loading size="small" />;
    if (hasFailed) return <Empty showIcon tryAgain={() => void refresh()} description={value.watchlist_load_error} />;
    return (
      <WatchListCover
        title={isSignedIn ? value.bookmark_first : value.bookmark_login}
        onPress={createWatchlist}
        openPublicWatchList={openPublicWatchList}
      />
    );
  };

  return (
    <Container>
      <WatchListHeader
        navigation={navigation}
        title={value.cointab2}
        pressSetting={
          watchlist &&
          (() => navigation.navigate('WatchListCreateEdit', { editWatchlist: watchlist, callbackWatchlist }))
        }
      />
      {renderPage()}
      {watchlist && sheet === 'lists' && (
        <WatchlistCollectionSheet
          title={value.my_watchlist}
          currentWatchlist={watchlist}
          onConfirm={({ id }) => void choose(id)}
          onCancel={closeSheet}
          onCreateWatchlist={createWatchlist}
        />
      )}
      <SortListSheet isVisible={sheet === 'period'} onClose={closeSheet} />
    </Container>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  former: { opacity: 0.4 },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  bar: { paddingHorizontal: 20, paddingVertical: 10 },
});
