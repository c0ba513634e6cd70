import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { LayoutConstants } from '@/ui/layout/constants';
import { Skeleton, SkeletonGroup } from '@/ui/loading/Skeleton';

/** Stands in for a message or comment while it loads. */
export const ChatItemSkeleton = () => {
  const { color } = useTheme();
  return (
    <View style={[styles.card, { backgroundColor: color.COLOR_SURFACE_100 }]}>
      <SkeletonGroup>
        <View style={styles.header}>
          <Skeleton width={50} height={18} />
          <View style={styles.author}>
            <Skeleton width={100} height={18} />
            <View style={[styles.avatar, { backgroundColor: color.COLOR_BORDER_200 }]}>
              <Skeleton width={30} height={30} borderRadius={15} />
            </View>
          </View>
        </View>
        <Skeleton height={18} />
        <Skeleton height={18} />
        <Skeleton height={18} />
      </SkeletonGroup>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    height: LayoutConstants.TOPIC_ITEM_HEIGHT_SMALL,
    gap: 7,
    paddingVertical: 10,
    marginVertical: 11,
    borderRadius: 8,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 8 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  avatar: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
