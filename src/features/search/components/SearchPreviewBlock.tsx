/*
 * Shows one collection's share of a combined search: a title bar with a button that leads to all
 * its results, and below it the first rows. It fetches nothing itself but picks its own list out
 * of the results handed to it. Coins go to a preview with live prices, while places and texts
 * become rows that open through useOpenResult.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ForwardChevron } from '@/ui/headers/ForwardChevron';
import { Text } from '@/ui/text/Text';

import type { CollectionName } from '../collections';
import type { SearchResults } from '../models';
import { CoinPreview } from './CoinResults';
import { PlaceResult } from './PlaceResult';
import { ResultSkeleton } from './SearchList';
import { TextResult } from './TextResult';
import { useOpenResult } from './useOpenResult';

type Props = {
  /**
   * Selects both the list within `results` and the kind of row that is drawn.
   */
  collection: CollectionName;
  title: string;
  /** Undefined until the first results have come. */
  results?: Partial<SearchResults>;
  /** Leads to everything that was found in the collection. */
  onShowAll: () => void;
};

/** The first results of one collection. */
export const SearchPreviewBlock = ({ collection, title, results, onShowAll }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const { openText, openPlace } = useOpenResult();

  // The order of these tests matters: missing results have to be caught first, or a search still
  // under way would read as one that found nothing.
  const renderRows = () => {
    if (!results) return [1, 2, 3].map((row) => <ResultSkeleton key={row} collection={collection} />);
    // The results are partial, so a collection may be absent as well as empty; both get the same
    // line of text. Past this point there is at least one row to draw.
    if (!results[collection]?.length) {
      return (
        <Text size={12} style={[styles.nothing, { color: color.COLOR_TEXT_200 }]}>
          {value.empty_title}
        </Text>
      );
    }
    // The test above does not narrow `results.asset` for TypeScript, so a fallback is needed for
    // the type; at run time the list has entries here.
    if (collection === 'asset') return <CoinPreview coins={results.asset ?? []} />;
    // Comparing the names directly narrows the collection, so the rows are typed as places inside
    // this branch and as texts after it.
    if (collection === 'exchange' || collection === 'gold-platforms') {
      return results[collection]?.map((place) => (
        <PlaceResult key={place.id} result={place} onPress={openPlace(collection, place)} />
      ));
    }
    return results[collection]?.map((text) => (
      <TextResult key={text.id} result={text} onPress={openText(collection, text)} />
    ));
  };

  // The button is labelled with the word for all and the title together, because its visible word
  // is the same in every block and would not tell a screen reader where it leads.
  return (
    <View style={styles.block}>
      <View style={[styles.title, direction.row, { backgroundColor: color.COLOR_SURFACE_200 }]}>
        <Text accessibilityRole="header" size={13} weight="500" style={{ color: color.COLOR_TEXT_400 }}>
          {title}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${value.all} ${title}`}
          hitSlop={8}
          onPress={onShowAll}
          style={({ pressed }) => [styles.all, direction.row, pressed && { opacity: 0.6 }]}
        >
          <Text size={12} style={{ color: color.COLOR_PRIMARY }}>
            {value.all}
          </Text>
          <ForwardChevron size={14} color={color.COLOR_PRIMARY} />
        </Pressable>
      </View>
      <View style={collection !== 'asset' && styles.rows}>{renderRows()}</View>
    </View>
  );
};

/**
 * The title bar has a margin of its own and the padding of `rows` is left off for coins, so coin
 * rows may use the full width.
 */
const styles = StyleSheet.create({
  block: { marginBottom: 16 },
  title: {
    height: 32,
    marginHorizontal: 20,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 6,
  },
  all: { height: '100%', alignItems: 'center', gap: 2 },
  rows: { paddingHorizontal: 20 },
  nothing: { textAlign: 'center', padding: 20 },
});
