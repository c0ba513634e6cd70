import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ViewAllButton } from '@/ui/controls/ViewAllButton';
import type { Navigation } from '@/ui/navigation/routes';
import { SectionFailure } from '@/ui/states/SectionFailure';
import type { SectionState } from '@/ui/states/useSection';
import { SectionTitle } from '@/ui/text/SectionTitle';
import { Text } from '@/ui/text/Text';

import { getCoinListItemKey } from '../../coins/coinList';
import type { MarketCategory } from '../models';
import { HomeCategoryRow } from './HomeCategoryRow';
import { HomeCategoryRowSkeleton } from './HomeCategoryRowSkeleton';

const SHOWN = 5;

/** The first categories on the home tab. */
export const HomeCategories = ({
  navigation,
  items = [],
  loading,
  error,
  fetching,
  onRetry,
}: SectionState<MarketCategory> & { navigation: Navigation }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const isEmpty = !items.length;
  const hasFailed = error && isEmpty;

  return (
    <View style={styles.section}>
      <View style={[styles.header, { borderBottomColor: color.COLOR_BORDER_100 }]}>
        <SectionTitle>{value.home_categories_title}</SectionTitle>
      </View>
      <SectionFailure visible={hasFailed} message={value.home_categories_error} retrying={fetching} onRetry={onRetry}>
        {hasFailed || (loading && isEmpty)
          ? Array.from({ length: SHOWN }, (_, index) => <HomeCategoryRowSkeleton key={index} />)
          : items
              .slice(0, SHOWN)
              .map((category, index) => (
                <HomeCategoryRow
                  key={getCoinListItemKey(category, index)}
                  item={category}
                  onPress={() => navigation.navigate('CategoriesDetail', { category })}
                />
              ))}
        {!error && !loading && isEmpty && (
          <Text size={12} style={[styles.empty, { color: color.COLOR_TEXT_200 }]}>
            {value.home_market_empty}
          </Text>
        )}
      </SectionFailure>
      <View style={styles.all}>
        <ViewAllButton
          label={value.home_view_all_categories}
          onPress={() => navigation.navigate('HomeCategoriesList')}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingHorizontal: 20 },
  header: { minHeight: 60, justifyContent: 'center', borderBottomWidth: 1 },
  empty: { textAlign: 'center', padding: 16 },
  all: { paddingVertical: 16 },
});
