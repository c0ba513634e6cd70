import { StyleSheet, View } from 'react-native';

import { createFormatters } from '@/core/numbers/formatters';
import { useTheme } from '@/core/theme/theme';

import { Skeleton } from '../loading/Skeleton';
import { Text } from '../text/Text';

const toAmount = (value: unknown) => (typeof value === 'number' && Number.isFinite(value) ? Math.max(0, value) : 0);

export const clampPercentage = (value: unknown) => Math.min(100, toAmount(value));

/** Two amounts as shares that add up to 100; half and half when there is nothing to share. */
export const normalizePercentagePair = (left: unknown, right: unknown) => {
  const a = toAmount(left);
  const b = toAmount(right);
  if (a + b === 0) return { left: 50, right: 50 };
  return { left: (a / (a + b)) * 100, right: (b / (a + b)) * 100 };
};

const formatters = createFormatters({ language: 'en' });

type Props = {
  /** A part of `total`. */
  currentValue?: number;
  total?: number;
  /** The percentage when no part and whole are given. */
  percent?: number;
  backgroundTintColor?: string;
  activeTintColor?: string;
  hideText?: boolean;
  /** Read out before the percentage. */
  name?: string;
  marginBottom?: number;
  showSkeleton?: boolean;
};

/** A thin bar that fills to a percentage, with the percentage beside it. */
export const LineChart = ({
  currentValue,
  total,
  percent,
  backgroundTintColor,
  activeTintColor,
  hideText,
  name,
  marginBottom = 0,
  showSkeleton,
}: Props) => {
  const { color } = useTheme();
  const share = currentValue && total ? (currentValue / total) * 100 : percent;
  const value = showSkeleton ? 0 : clampPercentage(share);
  const text = formatters.format(value, 'percent', { precision: 'high' });
  return (
    <View style={[styles.row, { marginBottom }]}>
      <View style={[styles.track, { backgroundColor: backgroundTintColor ?? color.COLOR_SURFACE_200 }]}>
        <View
          style={[styles.fill, { width: `${value}%`, backgroundColor: activeTintColor ?? color.COLOR_BLUE_PRIMARY }]}
        />
      </View>
      {!hideText && showSkeleton && <Skeleton width={38} height={10} />}
      {!hideText && !showSkeleton && (
        <Text accessibilityLabel={name && `${name}, ${text}`} size={12} style={{ color: color.COLOR_TEXT_200 }}>
          {text}
        </Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { height: 20, flexDirection: 'row', alignItems: 'center', gap: 12 },
  track: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden' },
  fill: { height: '100%', borderRadius: 2 },
});
