import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/ui/loading/Skeleton';

/** Stands in for the chart with its prices, `height` high. */
export const ChartSkeleton = ({ height }: { height: number }) => (
  <View style={[styles.chart, { height }]}>
    <View style={styles.line}>
      <Skeleton width={46} height={46} borderRadius={23} />
      <View style={{ gap: 10 }}>
        <Skeleton width={140} height={22} />
        <Skeleton width={190} height={11} />
      </View>
    </View>
    <View style={[styles.line, styles.controls]}>
      <Skeleton width={150} height={32} borderRadius={8} />
      <Skeleton width={100} height={32} borderRadius={8} />
    </View>
    <Skeleton height={30} borderRadius={8} style={styles.ranges} />
  </View>
);

export const ConverterSkeleton = () => (
  <View style={{ gap: 28 }}>
    <Skeleton height={50} borderRadius={12} />
    <Skeleton height={50} borderRadius={12} />
  </View>
);

const styles = StyleSheet.create({
  chart: { paddingHorizontal: 20 },
  line: { height: 72, flexDirection: 'row', alignItems: 'center', gap: 10 },
  controls: { justifyContent: 'space-between' },
  ranges: { marginTop: 'auto' },
});
