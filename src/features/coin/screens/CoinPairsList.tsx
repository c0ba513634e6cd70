import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import { LongList } from '@/ui/layout/LongList';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { RetryLine } from '@/ui/states/RetryLine';
import { usePullRefresh } from '@/ui/states/usePullRefresh';

import { CoinPairRow } from '../pairs/components/CoinPairRow';
import { CoinPairRowSkeleton } from '../pairs/components/CoinPairRowSkeleton';
import { CoinPairsEmpty } from '../pairs/components/CoinPairsEmpty';
import { CoinPairsTableHeader } from '../pairs/components/CoinPairsTableHeader';
import { useCoinPairsQuery } from '../pairs/queries';
import { useCoinPairActions } from '../pairs/useCoinPairActions';

/** Every exchange's market of a coin. */
export const CoinPairsList = () => {
  const navigation = useNavigation<Navigation>();
  const { base, quote, title } = useRoute<RouteProp<Routes, 'CoinPairsList'>>().params;
  const { value } = useTranlator();
  const { height } = useWindowDimensions();
  const query = useCoinPairsQuery({ base, quote });
  const { onPressPair, onPressBuy } = useCoinPairActions(navigation);
  const pull = usePullRefresh(query.refetch);
  const { pairs, isError, isFetching, hasNextPage } = query;

  const loadMore = () => {
    if (hasNextPage && !isFetching && !isError) void query.fetchNextPage();
  };
  const retry = () => void (query.isFetchNextPageError ? query.fetchNextPage() : query.refetch());

  const renderFooter = () => {
    if (!pairs.length) return null;
    if (isError) return <RetryLine message={value.coin_pairs_error} disabled={isFetching} onPress={retry} />;
    return query.isFetchingNextPage ? <CoinPairRowSkeleton /> : null;
  };

  return (
    <Container>
      <Header navigation={navigation} title={title || value.exchanges} />
      <View style={styles.side}>
        <CoinPairsTableHeader />
      </View>
      <LongList
        data={pairs}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CoinPairRow pair={item} tomanFirst={Boolean(quote)} onPress={onPressPair} onPressBuy={onPressBuy} />
        )}
        drawDistance={height}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        refreshControl={<PullRefreshControl {...pull} />}
        ListEmptyComponent={
          <CoinPairsEmpty isPending={query.isPending} isError={isError} isFetching={isFetching} onRetry={retry} />
        }
        ListFooterComponent={renderFooter()}
      />
    </Container>
  );
};

const styles = StyleSheet.create({
  side: { paddingHorizontal: 6 },
  list: { paddingInline: 6, paddingBottom: 40 },
});
