import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { SearchInput } from '@/ui/inputs/SearchInput';
import { useDelayedSearch } from '@/ui/inputs/useDelayedSearch';
import { LayoutConstants } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import { LongList } from '@/ui/layout/LongList';
import type { Navigation } from '@/ui/navigation/routes';
import { Empty } from '@/ui/states/Empty';
import { usePagedList } from '@/ui/states/usePagedList';

import { FilterWatchlistSheet } from '../components/FilterWatchlistSheet';
import { WatchListHeader } from '../components/WatchListHeader';
import { WatchListItem } from '../components/WatchListItem';
import { WatchListItemSkeleton } from '../components/WatchListItemSkeleton';
import { useWatchlistCollectionInfiniteQuery } from '../queries';
import { useLikeWatchlist } from '../useLikeWatchlist';

const TYPING_MS = 1000;

/** The watchlists that users have made public. */
export const PublicWatchList = () => {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const { value } = useTranlator();
  const like = useLikeWatchlist();
  const { text, search, onChangeText } = useDelayedSearch(TYPING_MS);
  const [sort, setSort] = useState('');
  const [isSorting, setIsSorting] = useState(false);
  const query = useWatchlistCollectionInfiniteQuery({ search: search || undefined, sort: sort || undefined });
  const { watchlists } = query;
  const paging = usePagedList({
    query,
    length: watchlists.length,
    placeholder: <WatchListItemSkeleton />,
    placeholderHeight: LayoutConstants.BookmarkItem,
    errorText: value.watchlist_load_error,
    whenEmpty: (
      <View style={styles.empty}>
        <Empty showIcon />
      </View>
    ),
    isActive: isFocused,
  });

  return (
    <Container>
      <WatchListHeader
        navigation={navigation}
        title={value.shared_watchlists}
        pressFilter={() => setIsSorting(true)}
        resetFilter={() => setSort('')}
        activeFilter={sort !== ''}
        pending={query.isPending}
      />
      <SearchInput value={text} onChangeText={onChangeText} OnClear={() => {}} />
      <LongList
        // another search or order begins at the top
        key={`${sort} ${search}`}
        {...paging}
        data={watchlists}
        keyExtractor={({ id }) => String(id)}
        estimatedItemSize={LayoutConstants.BookmarkItem}
        renderItem={({ item }) => (
          <WatchListItem
            item={item}
            onPress={() => navigation.navigate('SingleUsersWatchList', { userWatchlist: item })}
            onLikePress={() => like(item.id, !item.user_liked)}
          />
        )}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.rows}
      />
      <FilterWatchlistSheet
        isVisible={isSorting}
        watchlistFilter={sort}
        onConfirm={setSort}
        onCancel={() => setIsSorting(false)}
      />
    </Container>
  );
};

const styles = StyleSheet.create({ rows: { paddingInline: 20 }, empty: { paddingTop: 40 } });
