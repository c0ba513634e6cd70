import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Skeleton, SkeletonGroup } from '@/ui/loading/Skeleton';

import { CHOOSE_ITEM_HEIGHT, chooseCard } from './chooseCard';

/** Stands in for an asset's card while it loads. */
export const SelectCoinSkeleton = ({ rtl }: { rtl: boolean }) => {
  const { color } = useTheme();
  return (
    <SkeletonGroup>
      <View
        style={[
          chooseCard.frame,
          styles.card,
          {
            flexDirection: rtl ? 'row-reverse' : 'row',
            backgroundColor: color.COLOR_SURFACE_200,
            borderColor: color.COLOR_BORDER_200,
          },
        ]}
      >
        <Skeleton width={36} height={36} borderRadius={18} />
        <View style={[styles.bars, { alignItems: rtl ? 'flex-end' : 'flex-start' }]}>
          <Skeleton width="70%" height={14} borderRadius={6} />
          <Skeleton width="45%" height={12} borderRadius={6} />
        </View>
      </View>
    </SkeletonGroup>
  );
};

const styles = StyleSheet.create({
  card: { height: CHOOSE_ITEM_HEIGHT },
  bars: { flex: 1, gap: 8 },
});
