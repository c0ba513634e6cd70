import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { PortfolioChartSkeleton } from '@/features/charts';
import { Skeleton, SkeletonGroup } from '@/ui/loading/Skeleton';

import { cardFrame } from './cardFrame';
import { CHART_BLOCK } from './chartBlock';

const ASSETS = [0, 1, 2];
const RANGES = [0, 1, 2, 3, 4, 5, 6];

const ValueCard = ({ flex, filled = false }: { flex: number; filled?: boolean }) => {
  const { color } = useTheme();
  const backgroundColor = filled ? color.COLOR_SURFACE_200 : color.COLOR_SURFACE_100;
  return (
    <View style={[styles.valueCard, { flex, backgroundColor, borderColor: color.COLOR_BORDER_200 }]}>
      <Skeleton width="45%" height={10} />
      <Skeleton width="80%" height={16} />
      <Skeleton width="50%" height={10} />
    </View>
  );
};

const AssetCard = () => {
  const { color } = useTheme();
  return (
    <View style={[cardFrame.card, { borderColor: color.COLOR_BORDER_200 }]}>
      <View style={[cardFrame.identity, { borderColor: color.COLOR_BORDER_200 }]}>
        <Skeleton width={36} height={36} borderRadius={18} />
        <View style={styles.lines}>
          <Skeleton width="60%" height={13} />
          <Skeleton width="40%" height={10} />
        </View>
        <View style={[styles.lines, { alignItems: 'flex-end' }]}>
          <Skeleton width="60%" height={13} />
          <Skeleton width="40%" height={10} />
        </View>
        <View style={styles.more}>
          <Skeleton width={16} height={5} />
        </View>
      </View>
      <View style={cardFrame.figures}>
        {['45%', '40%', '30%'].map((width, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- the rows never change
          <View key={index} style={cardFrame.row}>
            <Skeleton width="28%" height={10} />
            <Skeleton width={width as '45%'} height={10} />
          </View>
        ))}
      </View>
    </View>
  );
};

/** Stands in for a portfolio while it loads, and for its name when that isn't known yet. */
export const PortfolioSkeleton = ({ hasName }: { hasName: boolean }) => {
  const direction = useDirection();
  return (
    <View style={styles.page}>
      <SkeletonGroup>
        {!hasName && (
          <View style={[styles.title, direction.column]}>
            <Skeleton width={110} height={14} />
          </View>
        )}
        <View style={styles.header}>
          <View style={styles.valueCards}>
            <ValueCard flex={1.5} filled />
            <ValueCard flex={2} />
          </View>
          <View style={cardFrame.row}>
            <Skeleton width={200} height={35} borderRadius={8} />
            <Skeleton width={100} height={35} borderRadius={8} />
          </View>
        </View>
      </SkeletonGroup>
      <View style={{ height: CHART_BLOCK.height - CHART_BLOCK.header - CHART_BLOCK.ranges }}>
        <PortfolioChartSkeleton />
      </View>
      <SkeletonGroup>
        <View style={styles.ranges}>
          {RANGES.map((range) => (
            <Skeleton key={range} width={24} height={10} />
          ))}
        </View>
        {ASSETS.map((asset) => (
          <AssetCard key={asset} />
        ))}
      </SkeletonGroup>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 20, overflow: 'hidden' },
  title: { height: 50, justifyContent: 'center' },
  header: { height: CHART_BLOCK.header, gap: 10 },
  valueCards: { flex: 1, flexDirection: 'row', gap: 8 },
  valueCard: { borderRadius: 8, borderWidth: 1, padding: 12, justifyContent: 'space-between' },
  ranges: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    height: CHART_BLOCK.ranges,
    marginBottom: 24,
  },
  lines: { flex: 1, gap: 8 },
  more: { position: 'absolute', right: 14 },
});
