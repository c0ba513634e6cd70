import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { Skeleton } from '@/ui/loading/Skeleton';

/** Stands in for the card of an exchange or gold platform. */
export const HomeExchangeCardSkeleton = () => {
  const { color } = useTheme();
  const direction = useDirection();
  const row = [styles.row, direction.row];
  return (
    <View style={[styles.card, { borderColor: color.COLOR_BORDER_200 }]}>
      <View style={row}>
        <Skeleton width={36} height={36} borderRadius={18} />
        <View style={[styles.identity, direction.column]}>
          <Skeleton width="85%" height={14} />
          <View style={[...row, styles.meta]}>
            <Skeleton width={34} height={10} />
            <Skeleton width={76} height={16} borderRadius={6} />
          </View>
        </View>
        <View style={styles.figure}>
          <Skeleton width={62} height={26} borderRadius={8} />
          <Skeleton width={30} height={10} />
        </View>
      </View>
      <View style={[...row, styles.bottom, { borderColor: color.COLOR_BORDER_100 }]}>
        <Skeleton width="58%" height={10} />
        <Skeleton width={42} height={12} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 14, paddingHorizontal: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  identity: { flex: 1, gap: 8, paddingVertical: 14 },
  meta: { gap: 6 },
  figure: { alignItems: 'center', gap: 6 },
  bottom: { height: 39, borderTopWidth: 1, justifyContent: 'space-between' },
});
