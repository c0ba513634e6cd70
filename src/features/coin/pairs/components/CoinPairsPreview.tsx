import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { ViewAllButton } from '@/ui/controls/ViewAllButton';
import { Skeleton, SkeletonGroup } from '@/ui/loading/Skeleton';
import type { Navigation } from '@/ui/navigation/routes';
import { SectionFailure } from '@/ui/states/SectionFailure';

import { Section } from '../../overview/components/Section';
import { useCoinPairsQuery } from '../queries';
import { useCoinPairActions } from '../useCoinPairActions';
import { CoinPairRow } from './CoinPairRow';
import { CoinPairsHeader } from './CoinPairsHeader';
import { PairSkeleton } from './PairSkeleton';

const COIN_PAIRS_PREVIEW_COUNT = 5;
const skeletons = Array.from({ length: COIN_PAIRS_PREVIEW_COUNT }, (_, index) => (
  <PairSkeleton key={index} logoSize={32} last="buy" />
));

type Props = {
  /** Empty while the coin is not known. */
  slug: string;
  quote?: string;
  /** Of the coin. */
  name: string;
  enabled: boolean;
  navigation: Navigation;
};

/** The first markets of a coin, and the way to all of them. */
export const CoinPairsPreview = ({ slug, quote, name, enabled, navigation }: Props) => {
  const { value } = useTranlator();
  const query = useCoinPairsQuery({ base: slug, quote, enabled });
  const { onPressPair, onPressBuy } = useCoinPairActions(navigation);
  const { pairs, isError, isFetching } = query;
  const title = name && value.coin_pairs_title.replace('{name}', name);
  const hasMore = pairs.length > COIN_PAIRS_PREVIEW_COUNT || (pairs.length > 0 && query.hasNextPage);

  if (query.isSuccess && !pairs.length && !isFetching) return null;
  return (
    <Section title={title}>
      <SectionFailure
        visible={isError && !pairs.length}
        message={value.coin_pairs_error}
        retrying={isFetching}
        onRetry={() => void query.refetch()}
      >
        <View style={styles.table}>
          <CoinPairsHeader />
          {pairs.length ? (
            pairs
              .slice(0, COIN_PAIRS_PREVIEW_COUNT)
              .map((pair) => (
                <CoinPairRow
                  key={pair.id}
                  pair={pair}
                  tomanFirst={Boolean(quote)}
                  onPress={onPressPair}
                  onPressBuy={onPressBuy}
                />
              ))
          ) : (
            <SkeletonGroup paused={isError || undefined}>{skeletons}</SkeletonGroup>
          )}
        </View>
      </SectionFailure>
      {!pairs.length && !isError && <Skeleton height={44} borderRadius={12} />}
      {hasMore && (
        <ViewAllButton
          label={value.coin_pairs_view_all}
          onPress={() => navigation.navigate('CoinPairsList', { base: slug, quote, title })}
        />
      )}
    </Section>
  );
};

const styles = StyleSheet.create({
  // the rows have a side space of their own
  table: { marginHorizontal: -20 },
});
