/*
 * Shows what one collection holds for a query. The spec and the query go to the query hook, and
 * its state decides the outcome, tested in this order: skeletons for a first load, an empty state,
 * coin rows with live prices, or a list of texts or places whose presses come from useOpenResult.
 */
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { CoinItemSkeleton } from '@/features/coins';
import { LongList } from '@/ui/layout/LongList';
import { useTabBarInset } from '@/ui/layout/useTabBarInset';
import { Empty } from '@/ui/states/Empty';

import type { CollectionName, SearchCollectionSpec } from '../collections';
import type { SearchCoinResult, SearchPlaceResult, SearchTextResult } from '../models';
import { useSearchCollectionQuery } from '../queries';
import { CoinResults } from './CoinResults';
import { ListItemSkeleton } from './ListItem';
import { PlaceResult } from './PlaceResult';
import { TextResult } from './TextResult';
import { useOpenResult } from './useOpenResult';

/**
 * Picks the low skeleton with a round logo. A new collection of places has to be added here and to
 * the comparison in SearchPreviewBlock.
 */
export const isPlace = (collection: CollectionName) => collection === 'exchange' || collection === 'gold-platforms';

/** One row of the collection while it loads. */
export const ResultSkeleton = ({ collection }: { collection: CollectionName }) =>
  collection === 'asset' ? <CoinItemSkeleton /> : <ListItemSkeleton isPlace={isPlace(collection)} />;

type Props = { spec: SearchCollectionSpec; query: string };

/** Everything that was found in one collection. */
export const SearchList = ({ spec, query }: Props) => {
  const { value } = useTranlator();
  // The last row can scroll clear of the tab bar, with 16 to spare.
  const inset = useTabBarInset() + 16;
  const { openText, openPlace } = useOpenResult();
  const { collection } = spec;
  const { data: results, isFetching, isError, refetch } = useSearchCollectionQuery(spec, query);

  // Fetching alone is not enough: when results are already at hand, a refetch in the background
  // leaves them on the screen.
  if (isFetching && !results) {
    return (
      <View style={collection !== 'asset' && styles.sides}>
        {Array.from({ length: 10 }, (_, row) => (
          <ResultSkeleton key={row} collection={collection} />
        ))}
      </View>
    );
  }
  // Covers an empty answer and a missing one. Only a failure brings the error text and the button
  // to try again; finding nothing is no error. Results that survive a failed refetch do not come
  // here and stay visible.
  if (!results?.length) {
    return (
      <Empty
        showIcon
        description={isError ? value.server_error : undefined}
        tryAgain={isError ? () => void refetch() : undefined}
      />
    );
  }
  // The comparison does not narrow the type of the results, hence the cast; in models the 'asset'
  // collection is the one read as coins.
  if (collection === 'asset') return <CoinResults coins={results as SearchCoinResult[]} bottomInset={inset} />;
  // The field 'title' tells the two kinds apart: each text result carries it, even when it is
  // empty, while a place has only names.
  return (
    <LongList<SearchTextResult | SearchPlaceResult>
      data={results}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) =>
        'title' in item ? (
          <TextResult result={item} onPress={openText(collection, item)} />
        ) : (
          <PlaceResult result={item} onPress={openPlace(collection, item)} />
        )
      }
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingInline: 20, paddingBottom: inset }}
    />
  );
};

const styles = StyleSheet.create({ sides: { paddingHorizontal: 20 } });
