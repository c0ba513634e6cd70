import { ScrollView, StyleSheet } from 'react-native';

import { getLocalizedLabel } from '@/core/language/labels';
import { useTranlator } from '@/core/language/language';
import { Description } from '@/ui/html/Description';
import { DetailCard } from '@/ui/layout/DetailCard';
import { DetailCardSkeleton } from '@/ui/loading/DetailCardSkeleton';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { usePullRefresh } from '@/ui/states/usePullRefresh';

import type { ExchangeDetailModel } from '../../models';
import { ExchangeFeatures } from './ExchangeFeatures';
import { ExchangeIdentity } from './ExchangeIdentity';
import { ExchangeRatingCard } from './ExchangeRatingCard';
import { ExchangeStats } from './ExchangeStats';

const SIDE = 16;
/** The sides of the page, the padding and the border of the card. */
const TEXT_INSET = 2 * (SIDE + 14 + 1);

type Props = {
  /** `id` 0 while it loads. */
  exchange: ExchangeDetailModel;
  refresh: () => Promise<unknown>;
};

/** The facts about an exchange, card by card. */
export const ExchangeOverview = ({ exchange, refresh }: Props) => {
  const { language, value } = useTranlator();
  const pull = usePullRefresh(refresh);
  return (
    <ScrollView
      nestedScrollEnabled
      refreshControl={<PullRefreshControl {...pull} />}
      contentContainerStyle={styles.content}
    >
      <ExchangeIdentity exchange={exchange} />
      <ExchangeStats exchange={exchange} />
      {exchange.id ? (
        <>
          <ExchangeFeatures exchange={exchange} />
          <ExchangeRatingCard exchange={exchange} />
          {exchange.description ? (
            <DetailCard title={`${value.about_detail} ${getLocalizedLabel(exchange, language)}`}>
              <Description html={exchange.description} inset={TEXT_INSET} />
            </DetailCard>
          ) : null}
        </>
      ) : (
        <>
          <DetailCardSkeleton variant="chips" />
          <DetailCardSkeleton variant="rating" />
          <DetailCardSkeleton variant="text" />
        </>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ content: { gap: 12, paddingHorizontal: SIDE, paddingTop: 16, paddingBottom: 32 } });
