import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { ViewAllButton } from '@/ui/controls/ViewAllButton';
import { SectionRows } from '@/ui/states/SectionRows';
import type { SectionState } from '@/ui/states/useSection';
import { SectionTitle } from '@/ui/text/SectionTitle';

import { HomeExchangeCardSkeleton } from './HomeExchangeCardSkeleton';

type Props<Item> = SectionState<Item> & {
  title: string;
  errorMessage: string;
  viewAllLabel: string;
  onViewAll: () => void;
  /** The most cards shown. */
  limit: number;
  renderCard: (item: Item) => ReactElement;
};

/** The first exchanges or gold platforms on the home tab. */
export const ProviderSection = <Item extends { id: number }>({
  title,
  viewAllLabel,
  onViewAll,
  limit,
  renderCard,
  ...state
}: Props<Item>) => (
  <View style={styles.section}>
    <SectionTitle>{title}</SectionTitle>
    <SectionRows
      {...state}
      placeholder={Array.from({ length: limit }, (_, index) => (
        <HomeExchangeCardSkeleton key={index} />
      ))}
      style={styles.cards}
    >
      {state.items?.slice(0, limit).map(renderCard)}
    </SectionRows>
    <ViewAllButton label={viewAllLabel} onPress={onViewAll} />
  </View>
);

const styles = StyleSheet.create({
  section: { paddingHorizontal: 20, paddingVertical: 20, gap: 16 },
  cards: { gap: 10 },
});
