import { View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Skeleton, SkeletonGroup } from '@/ui/loading/Skeleton';

import { pairColumns } from './columns';

export const CoinPairRowSkeleton = () => {
  const { color } = useTheme();
  return (
    <SkeletonGroup>
      <View style={[pairColumns.row, { borderBottomColor: color.COLOR_BORDER_100 }]}>
        <View style={pairColumns.identity}>
          <Skeleton width={32} height={32} borderRadius={16} />
          <View style={[pairColumns.names, { gap: 6 }]}>
            <Skeleton width="75%" height={12} />
            <Skeleton width="60%" height={10} />
          </View>
        </View>
        <View style={[pairColumns.price, { gap: 6 }]}>
          <Skeleton width="70%" height={12} />
          <Skeleton width="85%" height={10} />
        </View>
        <Skeleton width={56} height={30} borderRadius={8} />
      </View>
    </SkeletonGroup>
  );
};
