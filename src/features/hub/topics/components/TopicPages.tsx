import { StyleSheet } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { LongList } from '@/ui/layout/LongList';
import { usePagedList } from '@/ui/states/usePagedList';

import { TopicsItemSkeleton } from '../../rows/components/CardSkeletons';
import type { TopicsQuery } from '../queries';
import { TopicsItem } from './TopicsItem';

type Props = {
  query: TopicsQuery;
  /** Of the coin on whose page the list stands. */
  currentTag?: string;
};

/** A list of topics that loads as it is read. */
export const TopicPages = ({ query, currentTag }: Props) => {
  const { value } = useTranlator();
  const paging = usePagedList({
    query,
    length: query.topics.length,
    placeholder: <TopicsItemSkeleton />,
    placeholderHeight: 180,
    errorText: value.server_error,
  });
  return (
    <LongList
      keepsPlaceBy={() => true}
      data={query.topics}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <TopicsItem item={item} currentTag={currentTag} />}
      contentContainerStyle={styles.list}
      {...paging}
    />
  );
};

const styles = StyleSheet.create({ list: { paddingInline: 20, paddingTop: 12, paddingBottom: 20 } });
