/*
 * Lists the market's categories under a header, with further pages added as the list asks for
 * them. The query supplies the merged categories, usePagedList turns its state into list props,
 * and a press hands the whole category to the detail route.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { getCoinListItemKey } from '@/features/coins';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import { LongList } from '@/ui/layout/LongList';
import type { Navigation } from '@/ui/navigation/routes';
import { usePagedList } from '@/ui/states/usePagedList';

import { HomeCategoryRow } from '../components/HomeCategoryRow';
import { HomeCategoryRowSkeleton } from '../components/HomeCategoryRowSkeleton';
import { useCategoriesQuery } from '../queries';

/** All categories of the market. */
export const HomeCategoriesList = () => {
  const navigation = useNavigation<Navigation>();
  const { value } = useTranlator();
  // Called without a sort, so it uses the snapshot stored under default and may show those rows at
  // once.
  const query = useCategoriesQuery();
  const { categories } = query;
  // The height of 70 has to match minHeight in categoryRowStyles. The placeholder's content needs
  // less, with 36 for the pictures, 24 for padding and 1 for the border, so the minimum decides.
  // These props are spread last on the list and win over earlier ones of the same name.
  const paging = usePagedList({
    query,
    length: categories.length,
    placeholder: <HomeCategoryRowSkeleton />,
    placeholderHeight: 70,
    errorText: value.home_categories_error,
    emptyText: value.home_market_empty,
  });

  return (
    <Container>
      <Header navigation={navigation} title={value.home_categories_title} />
      <LongList
        data={categories}
        keyExtractor={getCoinListItemKey}
        renderItem={({ item }) => (
          <HomeCategoryRow item={item} onPress={() => navigation.navigate('CategoriesDetail', { category: item })} />
        )}
        contentContainerStyle={styles.list}
        {...paging}
      />
    </Container>
  );
};

const styles = StyleSheet.create({ list: { paddingInline: 16, paddingBottom: 16 } });
