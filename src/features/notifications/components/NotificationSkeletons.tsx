import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { Skeleton } from '@/ui/loading/Skeleton';

const Row = ({ children }: { children: ReactNode }) => <View style={[styles.row, useDirection().row]}>{children}</View>;

/** Stands in for a notification while the inbox loads. */
export const NotificationRowSkeleton = () => (
  <Row>
    <Skeleton width={40} height={40} borderRadius={20} />
    <View style={styles.bars}>
      <Skeleton width="58%" height={16} />
      <Skeleton width="94%" height={12} />
      <Skeleton width="30%" height={11} />
    </View>
    <Skeleton width={7} height={7} borderRadius={4} />
  </Row>
);

const SettingsRow = () => (
  <Row>
    <View style={styles.bars}>
      <Skeleton width="42%" height={16} />
      <Skeleton width="94%" height={12} />
      <Skeleton width="74%" height={12} />
    </View>
    <Skeleton width={51} height={31} borderRadius={16} />
  </Row>
);

/** Stands in for the settings of the inbox. */
export const PreferencesSkeleton = () => {
  const { value } = useTranlator();
  const direction = useDirection();
  return (
    <View accessible accessibilityRole="progressbar" accessibilityLabel={value.loading_text} aria-busy>
      <SettingsRow />
      <SettingsRow />
      <View style={[styles.note, direction.column]}>
        <Skeleton width="100%" height={12} />
        <Skeleton width="80%" height={12} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 14 },
  bars: { flex: 1, gap: 8 },
  note: { gap: 8, paddingHorizontal: 16, paddingVertical: 14 },
});
