/*
 * Shows a titled section with at most five market categories and a button to the full list. The
 * caller passes the loading state of the section together with the navigation; the state goes on
 * to SectionRows whole, while the rows are cut from its items here. A press on a row opens the
 * detail route with the category object itself as parameter, so that screen can show a title
 * before it has fetched anything.
 */
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { getCoinListItemKey } from '@/features/coins';
import { ViewAllButton } from '@/ui/controls/ViewAllButton';
import type { Navigation } from '@/ui/navigation/routes';
import { SectionRows } from '@/ui/states/SectionRows';
import type { SectionState } from '@/ui/states/useSection';
import { SectionTitle } from '@/ui/text/SectionTitle';

import type { MarketCategory } from '../models';
import { HomeCategoryRow } from './HomeCategoryRow';
import { HomeCategoryRowSkeleton } from './HomeCategoryRowSkeleton';

/**
 * Sets both the cut of the items and the number of placeholders, so the section keeps its number
 * of rows when loading ends with five or more categories. With three categories, five placeholders
 * give way to three rows.
 */
const SHOWN = 5;

type Props = SectionState<MarketCategory> & { navigation: Navigation };

/** The first categories on the home tab. */
export const HomeCategories = ({ navigation, ...state }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <View style={styles.section}>
      <View style={[styles.header, { borderBottomColor: color.COLOR_BORDER_100 }]}>
        <SectionTitle>{value.home_categories_title}</SectionTitle>
      </View>
      <SectionRows
        {...state}
        errorMessage={value.home_categories_error}
        placeholder={Array.from({ length: SHOWN }, (_, index) => (
          <HomeCategoryRowSkeleton key={index} />
        ))}
      >
        {state.items?.slice(0, SHOWN).map((category, index) => (
          <HomeCategoryRow
            key={getCoinListItemKey(category, index)}
            item={category}
            onPress={() => navigation.navigate('CategoriesDetail', { category })}
          />
        ))}
      </SectionRows>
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
  all: { paddingVertical: 16 },
});
