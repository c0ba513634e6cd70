/*
 * Turns a paged query into a list that loads on as it is scrolled, with the row and its height
 * supplied by the caller. The paging hook gets the query, the number of rows and the placeholders,
 * and its result is spread into the list. A query that is not enabled shows the same text as a
 * history without rows.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useRefreshStaleQuery } from '@/data/cache/useRefreshStaleQuery';
import { LongList } from '@/ui/layout/LongList';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Empty } from '@/ui/states/Empty';
import { usePagedList } from '@/ui/states/usePagedList';

/**
 * Used both as the margin below a row and in the placeholder's height, so the two stay equal: a
 * row of 96 takes up 104.
 */
const GAP = 8;

type Props<Row> = {
  /**
   * Takes whatever the paging hook asks of a query and adds what is read here.
   */
  query: Parameters<typeof usePagedList>[0]['query'] & {
    data: Row[] | undefined;
    isEnabled: boolean;
    isStale: boolean;
  };
  keyExtractor: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** Without the gap below it. */
  rowHeight: number;
  /** Says how this history begins. */
  emptyText: string;
};

/** What the user earned or bought, newest first. Guests see how it begins. */
export const HistoryList = <Row,>({ query, keyExtractor, renderRow, rowHeight, emptyText }: Props<Row>) => {
  const { value } = useTranlator();
  const rows = query.data ?? [];
  const empty = (
    <View style={styles.empty}>
      <Empty showIcon description={emptyText} />
    </View>
  );
  const isFocused = useIsFocused();
  useRefreshStaleQuery(isFocused, query);
  const list = usePagedList({
    query,
    length: rows.length,
    placeholder: <Skeleton height={rowHeight} borderRadius={8} style={styles.row} />,
    placeholderHeight: rowHeight + GAP,
    errorText: value.server_error,
    isActive: isFocused,
    whenEmpty: empty,
  });
  // This return has to stay below the hooks, which must run for guests too.
  if (!query.isEnabled) return empty;
  return (
    <LongList
      {...list}
      data={rows}
      keepsPlaceBy={() => true}
      keyExtractor={keyExtractor}
      renderItem={({ item }) => <View style={styles.row}>{renderRow(item)}</View>}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  empty: { flex: 1, paddingTop: 40 },
  content: { paddingInline: 20, paddingTop: 16 },
  row: { marginBottom: GAP },
});
