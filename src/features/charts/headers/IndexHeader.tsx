import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { Skeleton } from '@/ui/loading/Skeleton';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

type Props = { title: string; width: number; isReady: boolean; children: ReactNode };

/** The title of a market index and, at the other end, its value. */
export const IndexHeader = ({ title, width, isReady, children }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <ReadAsOne style={[styles.row, direction.row, { width }]}>
      <Text weight="500" numberOfLines={1} style={{ color: color.COLOR_TEXT_500, flexShrink: 1 }}>
        {title}
      </Text>
      <View style={styles.value}>{isReady ? children : <Skeleton width={85} height={11} borderRadius={6} />}</View>
    </ReadAsOne>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, alignSelf: 'center', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
