import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useRefreshStaleQuery } from '@/data/cache/useRefreshStaleQuery';
import { LongList } from '@/ui/layout/LongList';
import { BlogListSkeleton } from '@/ui/loading/BlogListSkeleton';
import { usePagedList } from '@/ui/states/usePagedList';

import { getRowKey } from '../../paging';
import type { NewsSubject } from '../api';
import { useBreaknewsQuery } from '../queries';
import { BreakingItem } from './BreakingItem';

/** All news about a coin or an exchange. */
export const NewsList = ({ about }: { about: NewsSubject }) => {
  const { value } = useTranlator();
  const query = useBreaknewsQuery(about);
  useRefreshStaleQuery(useIsFocused(), query);
  const paging = usePagedList({
    query,
    length: query.rows.length,
    placeholder: <BlogListSkeleton />,
    placeholderHeight: 100,
    errorText: value.server_error,
  });
  return (
    <LongList
      data={query.rows}
      keepsPlaceBy={({ ad }) => !ad}
      keyExtractor={getRowKey}
      renderItem={({ item }) => <BreakingItem item={item} />}
      contentContainerStyle={styles.list}
      {...paging}
    />
  );
};

const styles = StyleSheet.create({ list: { paddingBottom: 20 } });
