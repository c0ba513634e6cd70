import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { getLocalizedLabel } from '@/core/language/labels';
import { useRefreshStaleQuery } from '@/data/cache/useRefreshStaleQuery';
import type { CoinDetailModel } from '@/data/coins/coin';
import { BreakingItem, useBreaknewsPreviewQuery } from '@/features/news';
import { ViewAllButton } from '@/ui/controls/ViewAllButton';
import { BlogListSkeleton } from '@/ui/loading/BlogListSkeleton';
import { SkeletonGroup } from '@/ui/loading/Skeleton';
import type { Navigation } from '@/ui/navigation/routes';
import { SectionFailure } from '@/ui/states/SectionFailure';

import { coinTexts } from '../../texts';
import { Section } from './Section';

const skeletons = Array.from({ length: 5 }, (_, index) => <BlogListSkeleton key={index} />);

type Props = {
  /** `id` 0 while it loads. */
  coin: CoinDetailModel;
  enabled: boolean;
  navigation: Navigation;
};

/** The latest news about a coin, and the way to all of them; Persian, as the news are. */
export const CoinNewsPreview = ({ coin, enabled, navigation }: Props) => {
  const query = useBreaknewsPreviewQuery({ coinId: coin.id, enabled });
  useRefreshStaleQuery(useIsFocused(), query);
  const news = query.data ?? [];
  const { isError, isFetching, isSuccess } = query;
  if (isSuccess && !news.length && !isFetching) return null;
  return (
    <Section title={coin.id ? coinTexts.news(getLocalizedLabel(coin, 'fa')) : ''}>
      <SectionFailure
        visible={isError && !news.length}
        message={coinTexts.newsFailed}
        retrying={isFetching}
        onRetry={() => void query.refetch()}
      >
        <View style={styles.rows}>
          {news.length ? (
            news.map((item) => <BreakingItem key={item.id} item={item} />)
          ) : (
            <SkeletonGroup paused={isError || undefined}>{skeletons}</SkeletonGroup>
          )}
        </View>
      </SectionFailure>
      {news.length > 0 && (
        <ViewAllButton
          label={coinTexts.allNews}
          onPress={() =>
            navigation.navigate('News', { coinId: coin.id, coinInfo: { name: coin.name, faname: coin.fa_name } })
          }
        />
      )}
    </Section>
  );
};

const styles = StyleSheet.create({
  // the rows have a side space of their own
  rows: { marginHorizontal: -20 },
});
