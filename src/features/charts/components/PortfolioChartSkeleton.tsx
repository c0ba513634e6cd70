/*
 * Draws a placeholder in the shape the chart will have, a disc or a row of columns. The column
 * heights are worked out once when the module loads, so they are the same on each render.
 */
import { StyleSheet, View } from 'react-native';

import { Skeleton, SkeletonGroup } from '@/ui/loading/Skeleton';

/**
 * The waves go by the index and the slope by index / COLUMNS, so another count changes the curve
 * itself. With 28 the first column is 45% high and the last 71%.
 */
const COLUMNS = 28;
const DISC = 150;

/** In percent of the height: a believable rise. */
const heights = Array.from({ length: COLUMNS }, (_, index) =>
  Math.round((0.45 + 0.22 * Math.sin(index / 3.2) + 0.18 * Math.sin(index / 7) + index / COLUMNS / 5) * 100),
);

/** Stands in for a portfolio's chart while it loads. */
export const PortfolioChartSkeleton = ({ shape = 'line' }: { shape?: 'line' | 'circle' }) => (
  <SkeletonGroup>
    {shape === 'circle' ? (
      <View style={styles.middle}>
        <Skeleton width={DISC} height={DISC} borderRadius={DISC / 2} />
      </View>
    ) : (
      <View style={styles.columns}>
        {heights.map((height, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- the columns never change
          <View key={index} style={{ flex: 1, height: `${height}%`, borderRadius: 2, overflow: 'hidden' }}>
            <Skeleton style={{ flex: 1 }} borderRadius={2} />
          </View>
        ))}
      </View>
    )}
  </SkeletonGroup>
);

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  columns: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 3,
    paddingTop: 16,
    paddingBottom: 8,
    opacity: 0.6,
  },
});
