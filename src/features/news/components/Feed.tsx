import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import { type ReactElement, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useRefreshStaleQuery } from '@/data/cache/useRefreshStaleQuery';
import { STICKY_BANNER_HEIGHT } from '@/features/promotion';
import { LongList, type LongListProps, type LongListRef } from '@/ui/layout/LongList';
import { useTabBarInset } from '@/ui/layout/useTabBarInset';
import { BlogBannerSkeleton } from '@/ui/slider/BlogBannerSkeleton';
import { Slider } from '@/ui/slider/Slider';
import { usePagedList } from '@/ui/states/usePagedList';

import type { Entry, Row } from '../models';
import { getRowKey } from '../paging';

export type FeedScroll = LongListProps<unknown>['onScroll'];

type Props<Item extends Entry> = {
  query: Parameters<typeof usePagedList>[0]['query'] & {
    isStale: boolean;
    refresh: () => Promise<unknown>;
    rows: Row<Item>[];
    pinned: Item[];
  };
  /** Between the pinned items and the rows. */
  heading: ReactNode;
  renderRow: (row: Row<Item>) => ReactElement;
  placeholder: ReactElement;
  openPinned: (item: Item) => void;
  onScroll?: FeedScroll;
};

/** A page of the news tab: what is pinned, then everything, newest first. */
export const Feed = <Item extends Entry>({
  query,
  heading,
  renderRow,
  placeholder,
  openPinned,
  onScroll,
}: Props<Item>) => {
  const { value } = useTranlator();
  const list = useRef<LongListRef>(null);
  useScrollToTop(list);
  const { rows, pinned, refresh, isPending } = query;
  useRefreshStaleQuery(useIsFocused(), query);
  const paging = usePagedList({
    query,
    length: rows.length,
    placeholder,
    placeholderHeight: 100,
    errorText: value.server_error,
    refresh,
  });

  return (
    <LongList
      ref={list}
      keepsPlaceBy={({ ad }) => !ad}
      data={rows}
      keyExtractor={getRowKey}
      renderItem={({ item }) => renderRow(item)}
      onScroll={onScroll}
      ListHeaderComponent={
        <View style={styles.top}>
          {isPending && <BlogBannerSkeleton />}
          {pinned.length > 0 && <Slider slides={pinned} onPress={openPinned} />}
          {heading}
        </View>
      }
      contentContainerStyle={{ paddingBottom: useTabBarInset() + STICKY_BANNER_HEIGHT }}
      {...paging}
    />
  );
};

const styles = StyleSheet.create({ top: { paddingTop: 12 } });
