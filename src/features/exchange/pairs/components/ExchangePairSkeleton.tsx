import { View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Skeleton } from '@/ui/loading/Skeleton';

import { pairColumns } from './columns';

export const ExchangePairSkeleton = () => {
  const { color } = useTheme();
  return (
    <View style={[pairColumns.row, { borderBottomColor: color.COLOR_BORDER_100 }]}>
      <View style={pairColumns.identity}>
        <Skeleton width={30} height={30} borderRadius={15} />
        <View style={[pairColumns.names, { gap: 6 }]}>
          <Skeleton width="75%" height={12} />
          <Skeleton width="55%" height={10} />
        </View>
      </View>
      <View style={[pairColumns.price, { gap: 6 }]}>
        <Skeleton width="70%" height={12} />
        <Skeleton width="85%" height={10} />
      </View>
      <View style={[pairColumns.volume, { gap: 6 }]}>
        <Skeleton width="70%" height={12} />
        <Skeleton width="85%" height={10} />
      </View>
    </View>
  );
};
