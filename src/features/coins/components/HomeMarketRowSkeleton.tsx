/*
 * Lays placeholder bars on the grid of the market table, so that a loading row has the columns of
 * the row that follows it. The kind alone decides the shape: fiat ends in a second change column,
 * the others in the outline of a buy button.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import type { MarketKind } from '@/data/coins/marketKind';
import { Skeleton, SkeletonGroup } from '@/ui/loading/Skeleton';

import { getMarketGrid, marketColumns } from './marketColumns';

/** Stands in for a row of the market table while it loads. */
export const HomeMarketRowSkeleton = ({ kind }: { kind: MarketKind }) => {
  const { color } = useTheme();
  // Sets only how long the lower bars are: under a crypto name 72% of the column, under another
  // 55%.
  const isCrypto = kind === 'crypto';
  // The same grid as for the real rows. Bars sized in percent follow its widths, so a change to
  // the shares there needs none here.
  const columns = getMarketGrid(kind);
  return (
    <SkeletonGroup>
      <View style={[marketColumns.row, { borderBottomColor: color.COLOR_BORDER_100 }]}>
        <View style={columns.identity}>
          <View style={columns.rank}>
            <Skeleton width={9} height={9} />
          </View>
          <Skeleton width={32} height={32} borderRadius={16} />
          <View style={[marketColumns.names, styles.bars]}>
            <Skeleton width="80%" height={12} />
            <Skeleton width={isCrypto ? '72%' : '55%'} height={10} />
          </View>
        </View>
        <View style={[columns.price, styles.bars]}>
          <Skeleton width="90%" height={12} />
          <Skeleton width={isCrypto ? '95%' : '55%'} height={10} />
        </View>
        <View style={columns.change}>
          <Skeleton width="75%" height={12} />
        </View>
        {kind === 'fiat' ? (
          <View style={columns.change}>
            <Skeleton width="75%" height={12} />
          </View>
        ) : (
          <View style={columns.buy}>
            <View style={[marketColumns.buyCircle, { borderColor: color.COLOR_BORDER_100 }]}>
              <Skeleton width={16} height={18} />
            </View>
          </View>
        )}
      </View>
    </SkeletonGroup>
  );
};

/**
 * Parts the two bars that stand for the lines of a name or a price.
 */
const styles = StyleSheet.create({ bars: { gap: 8 } });
