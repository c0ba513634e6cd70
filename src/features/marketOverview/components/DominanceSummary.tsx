import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Skeleton } from '@/ui/loading/Skeleton';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { SectionTitle } from '@/ui/text/SectionTitle';
import { Text } from '@/ui/text/Text';

import { useDominanceSummary } from '../queries';
import { AltcoinSeason } from './AltcoinSeason';
import { ExplainedTitle } from './ExplainedTitle';
import { MarketFigures } from './MarketFigures';
import { NetworkFeeRow } from './NetworkFeeRow';
import { QuerySection } from './QuerySection';

/** The market at a glance. It asks the servers only while it is `enabled`. */
export const DominanceSummary = ({ enabled }: { enabled: boolean }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const { header, season, fees, pull } = useDominanceSummary(enabled);
  const line = { borderBottomColor: color.COLOR_BORDER_200 };

  return (
    <ScrollView refreshControl={<PullRefreshControl {...pull} />} contentContainerStyle={styles.content}>
      <View style={[styles.section, styles.closed, styles.figures, line]}>
        <SectionTitle>{value.dominance_general_market}</SectionTitle>
        <QuerySection query={header} failure={value.home_market_summary_error}>
          <MarketFigures header={header.data} loading={!header.data} />
        </QuerySection>
      </View>

      <View style={[styles.section, styles.closed, line]}>
        <SectionTitle>{value.dominance_season_title}</SectionTitle>
        <QuerySection query={season}>
          <AltcoinSeason index={season.data ?? null} loading={season.isPending} />
        </QuerySection>
      </View>

      <View style={[styles.section, styles.last]}>
        <ExplainedTitle
          title={value.dominance_network_fee_title}
          description={value.dominance_network_fee_desc}
          accessibilityLabel={value.dominance_network_fee_desc}
        />
        <QuerySection query={fees}>
          {fees.data
            ? fees.data.map((network) => <NetworkFeeRow key={network.id} network={network} />)
            : [0, 1, 2].map((row) => <Skeleton key={row} height={48} borderRadius={6} style={styles.fee} />)}
          {fees.data?.length === 0 && (
            <Text size={12} style={[styles.empty, { color: color.COLOR_TEXT_200 }]}>
              {value.empty_title}
            </Text>
          )}
        </QuerySection>
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: 32 },
  section: { paddingHorizontal: 20, paddingTop: 20 },
  closed: { paddingBottom: 20, borderBottomWidth: StyleSheet.hairlineWidth },
  // the figures bring room of their own
  figures: { paddingBottom: 4 },
  last: { paddingTop: 8 },
  fee: { marginVertical: 11 },
  empty: { textAlign: 'center', paddingVertical: 24 },
});
