import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';

import { Skeleton, SkeletonGroup } from './Skeleton';

type Props = { variant?: 'rows' | 'chips' | 'rating' | 'text'; testID?: string };

/** The outline of one section of a detail page that has nothing to show yet. */
export const DetailCardSkeleton = ({ variant, testID }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <View testID={testID} style={[styles.card, { borderColor: color.COLOR_BORDER_200 }, direction.column]}>
      <SkeletonGroup>
        <Skeleton width={110} height={16} borderRadius={6} />
        {variant && bodies[variant]()}
      </SkeletonGroup>
    </View>
  );
};

/** A line that runs in the reading direction. */
const Line = ({ children, gap, wrap }: { children: ReactNode; gap: number; wrap?: boolean }) => {
  const direction = useDirection();
  return <View style={[styles.line, { ...direction.row, flexWrap: wrap ? 'wrap' : 'nowrap', gap }]}>{children}</View>;
};

const Rows = () => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <View style={[styles.rows, { borderColor: color.COLOR_BORDER_200 }]}>
      {[72, 96, 60, 84].map((width, row) => (
        <View
          key={width}
          style={[styles.row, row > 0 && { borderTopWidth: 1, borderColor: color.COLOR_BORDER_200 }, direction.column]}
        >
          <Skeleton width={120} height={12} borderRadius={6} />
          <Skeleton width={width} height={14} borderRadius={6} />
        </View>
      ))}
    </View>
  );
};

const Rating = () => (
  <>
    <Skeleton width={64} height={28} borderRadius={8} />
    <View style={styles.levels}>
      {[5, 4, 3, 2, 1].map((level) => (
        <Line key={level} gap={10}>
          <Skeleton width={16} height={10} />
          <View style={{ flex: 1 }}>
            <Skeleton height={6} borderRadius={3} />
          </View>
        </Line>
      ))}
    </View>
    <Skeleton height={36} borderRadius={10} />
  </>
);

const bodies = {
  rows: () => <Rows />,
  chips: () => (
    <Line gap={8} wrap>
      {[72, 96, 64, 88, 76].map((width) => (
        <Skeleton key={width} width={width} height={30} borderRadius={10} />
      ))}
    </Line>
  ),
  rating: () => <Rating />,
  text: () =>
    (['100%', '100%', '92%', '60%'] as const).map((width, line) => (
      // oxlint-disable-next-line react/no-array-index-key
      <Skeleton key={line} width={width} height={12} borderRadius={6} />
    )),
};

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 12, padding: 14, gap: 12 },
  line: { width: '100%', alignItems: 'center' },
  rows: { width: '100%', borderWidth: 1, borderRadius: 10, overflow: 'hidden' },
  row: { padding: 12, gap: 8 },
  levels: { width: '100%', gap: 8 },
});
