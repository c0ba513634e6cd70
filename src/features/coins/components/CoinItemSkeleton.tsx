/*
 * Lays placeholder bars on the same columns as the plain coin row, so that nothing moves sideways
 * when the real row replaces it. The rank and last columns are drawn empty because they still hold
 * their share of the width; without them the others would widen.
 */
import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Skeleton, SkeletonGroup } from '@/ui/loading/Skeleton';

import { classicColumns as columns } from './classicColumns';

/** Stands in for a coin's row while it loads. */
export const CoinItemSkeleton = () => {
  const { color } = useTheme();
  // Only Persian gets a second price bar, as `CoinPrices` puts Toman under a dollar price in
  // Persian only.
  const { language } = useTranlator();
  return (
    <SkeletonGroup>
      <View style={columns.row}>
        <View style={[columns.content, { borderBottomColor: color.COLOR_BORDER_100 }]}>
          <View style={columns.rank} />
          <View style={columns.identity}>
            <Skeleton width={32} height={32} borderRadius={16} />
            <View style={{ gap: 3 }}>
              <Skeleton width={60} height={11} />
              <Skeleton width={60} height={10} />
            </View>
          </View>
          <View style={[columns.price, { gap: 3 }]}>
            <Skeleton width={80} height={12} />
            {language === 'fa' && <Skeleton width={80} height={12} />}
          </View>
          <View style={columns.change}>
            <Skeleton width={60} height={16} />
          </View>
          <View style={columns.last} />
        </View>
      </View>
    </SkeletonGroup>
  );
};
