import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ForwardChevron } from '@/ui/headers/ForwardChevron';
import { Skeleton, SkeletonGroup } from '@/ui/loading/Skeleton';
import type { Navigation } from '@/ui/navigation/routes';
import { SectionFailure } from '@/ui/states/SectionFailure';
import { Text } from '@/ui/text/Text';

import { Section } from '../../overview/components/Section';
import { useCoinPairsQuery } from '../queries';
import { useCoinPairActions } from '../useCoinPairActions';
import { CoinPairRow } from './CoinPairRow';
import { CoinPairRowSkeleton } from './CoinPairRowSkeleton';
import { CoinPairsTableHeader } from './CoinPairsTableHeader';

const COIN_PAIRS_PREVIEW_COUNT = 5;
const skeletons = Array.from({ length: COIN_PAIRS_PREVIEW_COUNT }, (_, index) => <CoinPairRowSkeleton key={index} />);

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
  const { color } = useTheme();
  const { value, language } = useTranlator();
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
          <CoinPairsTableHeader />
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
            <SkeletonGroup paused={isError}>{skeletons}</SkeletonGroup>
          )}
        </View>
      </SectionFailure>
      {!pairs.length && !isError && <Skeleton height={44} borderRadius={12} />}
      {hasMore && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={value.coin_pairs_view_all}
          onPress={() => navigation.navigate('CoinPairsList', { base: slug, quote, title })}
          style={({ pressed }) => [
            styles.all,
            {
              flexDirection: language === 'fa' ? 'row' : 'row-reverse',
              borderColor: color.COLOR_BORDER_200,
              opacity: pressed ? 0.65 : 1,
            },
          ]}
        >
          <ForwardChevron size={20} color={color.COLOR_PRIMARY} />
          <Text size={13} weight="500" style={{ color: color.COLOR_PRIMARY }}>
            {value.coin_pairs_view_all}
          </Text>
        </Pressable>
      )}
    </Section>
  );
};

const styles = StyleSheet.create({
  // the rows have a side space of their own
  table: { marginHorizontal: -14 },
  all: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderRadius: 12,
  },
});
