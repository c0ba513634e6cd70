import { View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Skeleton, SkeletonGroup } from '@/ui/loading/Skeleton';

import { type LastColumn, pairColumns } from './columns';

type Props = { logoSize: number; last: LastColumn };

/** Stands in for a pair of a coin or an exchange. */
export const PairSkeleton = ({ logoSize, last }: Props) => {
  const { color } = useTheme();
  const amounts = (
    <>
      <Skeleton width="70%" height={12} />
      <Skeleton width="85%" height={10} />
    </>
  );
  return (
    <SkeletonGroup>
      <View style={[pairColumns.row, { borderBottomColor: color.COLOR_BORDER_100 }]}>
        <View style={pairColumns.identity}>
          <Skeleton width={logoSize} height={logoSize} borderRadius={logoSize / 2} />
          <View style={[pairColumns.names, { gap: 6 }]}>
            <Skeleton width="75%" height={12} />
            <Skeleton width="60%" height={10} />
          </View>
        </View>
        <View style={[pairColumns.price, { gap: 6 }]}>{amounts}</View>
        {last === 'volume' && <View style={[pairColumns.volume, { gap: 6 }]}>{amounts}</View>}
        {last === 'buy' && <Skeleton width={56} height={30} borderRadius={8} />}
      </View>
    </SkeletonGroup>
  );
};
