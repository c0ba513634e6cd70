/*
 * Draws grey bars where a watchlist's name, assets and badges will be, in a row of the same height
 * and border as the real one.
 */
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { LayoutConstants } from '@/ui/layout/constants';
import { Skeleton, SkeletonGroup } from '@/ui/loading/Skeleton';

/** Stands in for a watchlist's row while it loads. */
export const WatchListItemSkeleton = () => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <SkeletonGroup>
      <View style={[styles.row, direction.column, { borderColor: color.COLOR_BORDER_100 }]}>
        <Skeleton width={140} height={16} />
        <View style={[styles.line, direction.row]}>
          <Skeleton width={90} height={22} borderRadius={8} />
          <Skeleton width={60} height={22} borderRadius={8} />
        </View>
      </View>
    </SkeletonGroup>
  );
};

/**
 * The height is the constant that WatchListItem uses, so rows do not jump when the data replaces
 * them; the gap may differ, since the content is centred within that height.
 */
const styles = StyleSheet.create({
  row: { height: LayoutConstants.BookmarkItem, justifyContent: 'center', gap: 14, borderBottomWidth: 1 },
  line: { alignSelf: 'stretch', justifyContent: 'space-between' },
});
