import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { EmptyList, getCoinListItemKey } from '@/features/coins';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import { LongList } from '@/ui/layout/LongList';
import type { Navigation } from '@/ui/navigation/routes';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { RetryLine } from '@/ui/states/RetryLine';
import { usePullRefresh } from '@/ui/states/usePullRefresh';
import { viewportSkeletonCount } from '@/ui/states/viewportSkeletonCount';
import { Text } from '@/ui/text/Text';

import { HomeCategoryRow } from '../components/HomeCategoryRow';
import { HomeCategoryRowSkeleton } from '../components/HomeCategoryRowSkeleton';
import { useCategoriesQuery } from '../queries';

const ROW_HEIGHT = 70;

/** All categories of the market. */
export const HomeCategoriesList = () => {
  const navigation = useNavigation<Navigation>();
  const { color } = useTheme();
  const { value } = useTranlator();
  const { height } = useWindowDimensions();
  const query = useCategoriesQuery();
  const { categories, data, isFetching, isError, fetchNextPage, refetch } = query;
  const pull = usePullRefresh(refetch);

  const renderEmpty = () => {
    if (isError) return <EmptyList message={value.home_categories_error} onRetry={() => void refetch()} />;
    if (data) return <Text style={[styles.empty, { color: color.COLOR_TEXT_200 }]}>{value.home_market_empty}</Text>;
    const rows = viewportSkeletonCount(height, ROW_HEIGHT);
    return Array.from({ length: rows }, (_, row) => <HomeCategoryRowSkeleton key={row} />);
  };
  const renderFooter = () => {
    if (!isError) return query.isFetchingNextPage ? <HomeCategoryRowSkeleton /> : null;
    if (!data) return null;
    const retry = () => void (query.isFetchNextPageError ? fetchNextPage() : refetch());
    return <RetryLine message={value.home_market_list_error} disabled={isFetching} onPress={retry} />;
  };

  return (
    <Container>
      <Header navigation={navigation} title={value.home_categories_title} />
      <LongList
        data={categories}
        keyExtractor={getCoinListItemKey}
        renderItem={({ item }) => (
          <HomeCategoryRow item={item} onPress={() => navigation.navigate('CategoriesDetail', { category: item })} />
        )}
        onEndReached={() => {
          if (query.hasNextPage && !isFetching && !isError) void fetchNextPage();
        }}
        onEndReachedThreshold={0.3}
        refreshControl={<PullRefreshControl {...pull} />}
        ListEmptyComponent={<View>{renderEmpty()}</View>}
        ListFooterComponent={<View style={styles.footer}>{renderFooter()}</View>}
        contentContainerStyle={styles.list}
      />
    </Container>
  );
};

const styles = StyleSheet.create({
  list: { paddingInline: 16 },
  footer: { paddingBottom: 16 },
  empty: { textAlign: 'center', padding: 40 },
});
