/*
 * Draws placeholders for logo, symbol, two lines and switch inside the same rowStyles frame that a
 * loaded alarm uses, so both have the same minimum height and order.
 */
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { Skeleton } from '@/ui/loading/Skeleton';

import { rowStyles } from './rowStyles';

/** An alarm while it loads. */
export const AlarmListSkeleton = () => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <View style={[rowStyles.row, { borderColor: color.COLOR_BORDER_200 }]}>
      <View style={rowStyles.coin}>
        <Skeleton width={32} height={32} borderRadius={16} />
        <Skeleton width={32} height={11} />
      </View>
      <View style={[rowStyles.lines, direction.column]}>
        <Skeleton width={110} height={11} />
        <Skeleton width={140} height={9} />
      </View>
      <Skeleton width={40} height={20} borderRadius={10} style={styles.switch} />
    </View>
  );
};

/**
 * rowStyles.row sets no gap, so the placeholder of the switch brings its own distance from the
 * lines.
 */
const styles = StyleSheet.create({ switch: { marginLeft: 12 } });
