import { ScrollView, StyleSheet } from 'react-native';

import { DetailCardSkeleton } from '@/ui/loading/DetailCardSkeleton';
import type { Navigation } from '@/ui/navigation/routes';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { usePullRefresh } from '@/ui/states/usePullRefresh';

import type { GoldPlatformRecord } from '../../models';
import { useGoldPlatformPairsQuery } from '../../queries';
import { getGoldPlatformAssetCards } from '../facts';
import { GoldPlatformAssets } from './GoldPlatformAssets';
import { GoldPlatformIdentity } from './GoldPlatformIdentity';
import {
  GoldPlatformCapabilities,
  GoldPlatformContact,
  GoldPlatformRegistration,
  GoldPlatformTerms,
} from './GoldPlatformSections';

type Props = {
  /** As a list shows it until `isLoaded`. */
  platform?: GoldPlatformRecord;
  isLoaded: boolean;
  navigation: Navigation;
  refresh: () => Promise<unknown>;
};

/** The facts about a gold platform, card by card. */
export const GoldPlatformOverview = ({ platform, isLoaded, navigation, refresh }: Props) => {
  const pairs = useGoldPlatformPairsQuery(platform?.slug);
  const pull = usePullRefresh(() => Promise.allSettled([refresh(), platform?.slug && pairs.refetch()]));
  return (
    <ScrollView
      nestedScrollEnabled
      refreshControl={<PullRefreshControl {...pull} />}
      contentContainerStyle={styles.content}
    >
      <GoldPlatformIdentity platform={platform} isLoaded={isLoaded} />
      {platform && isLoaded ? (
        <>
          <GoldPlatformTerms platform={platform} />
          <GoldPlatformCapabilities platform={platform} />
          <GoldPlatformAssets
            cards={getGoldPlatformAssetCards(platform.assets, pairs.data)}
            isLoading={pairs.isLoading}
            hasFailed={pairs.isError && !pairs.data}
            isFetching={pairs.isFetching}
            retry={() => void pairs.refetch()}
            openAsset={({ id }) => navigation.navigate('CoinDetail', { idOrSlug: id, marketKind: 'gold' })}
          />
          <GoldPlatformRegistration platform={platform} />
          <GoldPlatformContact platform={platform} />
        </>
      ) : (
        <>
          <DetailCardSkeleton variant="rows" />
          <DetailCardSkeleton variant="chips" />
          <DetailCardSkeleton variant="rows" />
        </>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ content: { gap: 12, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 32 } });
