import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { LongList } from '@/ui/layout/LongList';
import { usePagedList } from '@/ui/states/usePagedList';

import { HomeExchangeCardSkeleton } from './HomeExchangeCardSkeleton';

const CARD_HEIGHT = 106;
const GAP = 10;

type Props<Item> = Pick<Parameters<typeof usePagedList>[0], 'query' | 'errorText' | 'refresh'> & {
  rows: Item[];
  renderCard: (item: Item) => ReactElement;
};

/** All exchanges or gold platforms, card by card. */
export const ProviderList = <Item extends { id: number }>({ rows, renderCard, ...options }: Props<Item>) => {
  const { value } = useTranlator();
  const { height } = useWindowDimensions();
  const paging = usePagedList({
    ...options,
    length: rows.length,
    placeholder: (
      <View style={styles.row}>
        <HomeExchangeCardSkeleton />
      </View>
    ),
    placeholderHeight: CARD_HEIGHT + GAP,
    emptyText: value.home_market_empty,
    isActive: useIsFocused(),
  });
  return (
    <LongList
      {...paging}
      data={rows}
      keyExtractor={({ id }) => String(id)}
      estimatedItemSize={CARD_HEIGHT + GAP}
      drawDistance={height}
      renderItem={({ item }) => <View style={styles.row}>{renderCard(item)}</View>}
      contentContainerStyle={styles.list}
    />
  );
};

const styles = StyleSheet.create({
  list: { paddingInline: 20, paddingTop: 8, paddingBottom: 20 },
  row: { paddingBottom: GAP },
});
