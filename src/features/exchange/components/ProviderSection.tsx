import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ViewAllButton } from '@/ui/controls/ViewAllButton';
import { SectionFailure } from '@/ui/states/SectionFailure';
import type { SectionState } from '@/ui/states/useSection';
import { SectionTitle } from '@/ui/text/SectionTitle';
import { Text } from '@/ui/text/Text';

import { HomeExchangeCardSkeleton } from './HomeExchangeCardSkeleton';

type Props<Item> = SectionState<Item> & {
  title: string;
  errorMessage: string;
  viewAllLabel: string;
  /** Without it there is no way to a full list. */
  onViewAll?: () => void;
  /** The most cards shown. */
  limit: number;
  renderCard: (item: Item) => ReactElement;
};

/** The first exchanges or gold platforms on the home tab. */
export const ProviderSection = <Item extends { id: number }>({
  items = [],
  loading,
  error,
  fetching,
  onRetry,
  title,
  errorMessage,
  viewAllLabel,
  onViewAll,
  limit,
  renderCard,
}: Props<Item>) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const isEmpty = !items.length;
  const hasFailed = error && isEmpty;

  return (
    <View style={styles.section}>
      <SectionTitle>{title}</SectionTitle>
      <SectionFailure visible={hasFailed} message={errorMessage} retrying={fetching} onRetry={onRetry}>
        <View style={styles.cards}>
          {hasFailed || (loading && isEmpty)
            ? Array.from({ length: limit }, (_, index) => <HomeExchangeCardSkeleton key={index} />)
            : items.slice(0, limit).map(renderCard)}
          {!error && !loading && isEmpty && (
            <Text size={12} style={[styles.empty, { color: color.COLOR_TEXT_200 }]}>
              {value.home_market_empty}
            </Text>
          )}
        </View>
      </SectionFailure>
      {onViewAll && <ViewAllButton label={viewAllLabel} onPress={onViewAll} />}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingHorizontal: 20, paddingVertical: 20, gap: 16 },
  cards: { gap: 10 },
  empty: { textAlign: 'center', padding: 16 },
});
