import { StyleSheet, View } from 'react-native';

import { createFormatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';
import { normalizePercentagePair } from '@/ui/figures/PercentBar';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Text } from '@/ui/text/Text';

const formatters = createFormatters({ language: 'en' });

type Props = {
  /** What the shares are read out with. */
  names: [string, string];
  leftPercent?: number;
  rightPercent?: number;
  showSkeleton: boolean;
};

/** Two shares of one whole, the larger one as the thicker bar. */
export const MultiLineChart = ({ names, leftPercent, rightPercent, showSkeleton }: Props) => {
  const { color } = useTheme();
  const { left, right } = normalizePercentagePair(leftPercent, rightPercent);

  const renderText = (name: string, share: number, tint: string) => {
    if (showSkeleton) return <Skeleton width={38} height={10} />;
    const text = formatters.format(share, 'percent', { precision: 'high' });
    return (
      <Text accessibilityLabel={`${name}, ${text}`} size={12} style={{ color: tint }}>
        {text}
      </Text>
    );
  };
  const getBar = (share: number, other: number, tint: string) => ({
    flex: share,
    height: !showSkeleton && share > other ? 6 : 4,
    backgroundColor: showSkeleton ? color.COLOR_SKELETON : tint,
  });

  return (
    <View style={styles.row}>
      {renderText(names[0], left, color.COLOR_RED_PRIMARY)}
      <View style={styles.bars}>
        <View style={[styles.left, getBar(left, right, color.COLOR_RED_PRIMARY)]} />
        <View style={[styles.right, getBar(right, left, color.COLOR_CHART_UP)]} />
      </View>
      {renderText(names[1], right, color.COLOR_CHART_UP)}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { height: 20, flexDirection: 'row', alignItems: 'center', gap: 10 },
  bars: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 2 },
  left: { borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  right: { borderTopRightRadius: 10, borderBottomRightRadius: 10 },
});
