import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Skeleton } from '@/ui/loading/Skeleton';

const LINES = ['95%', '95%', '95%', '95%', '95%', '95%', '60%'] as const;

/** Stands in for an article, a piece of news or an analysis that is read. */
export const DetaileNewsSkeleton = () => {
  const { color } = useTheme();
  return (
    <View style={styles.page}>
      <Skeleton height={200} borderRadius={10} />
      <View style={styles.text}>
        <Skeleton width="70%" height={18} style={styles.title} />
        {LINES.map((width, line) => (
          <Skeleton key={line} width={width} height={12} />
        ))}
        <Skeleton height={50} borderRadius={10} style={styles.box} />
      </View>
      <View style={[styles.bar, { borderColor: color.COLOR_BORDER_200 }]}>
        <Skeleton height={44} borderRadius={8} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  text: { flex: 1, alignItems: 'flex-end', gap: 10, padding: 20 },
  title: { marginBottom: 10 },
  box: { marginTop: 20 },
  bar: { paddingTop: 8, paddingHorizontal: 20, paddingBottom: 20, borderTopWidth: 1 },
});
