import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Text } from '@/ui/text/Text';

type Props = {
  title: string;
  /** What a screen reader says after the title. */
  spoken: string[];
  loading: boolean;
  /** Its texts are short: the others get the room. */
  narrow?: boolean;
  onPress: () => void;
  /** The figure over its second line. */
  children: ReactNode;
};

export const SummaryColumn = ({ title, spoken, loading, narrow, onPress, children }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[title, ...(loading ? [value.loading_text] : spoken)].join(', ')}
      onPress={onPress}
      style={({ pressed }) => [styles.column, narrow && styles.narrow, { opacity: pressed ? 0.65 : 1 }]}
    >
      <Text size={10} numberOfLines={2} style={[styles.title, { color: color.COLOR_TEXT_200 }]}>
        {title}
      </Text>
      {loading ? (
        <View style={styles.bars}>
          <Skeleton width="72%" height={13} />
          <Skeleton width="55%" height={8} />
        </View>
      ) : (
        children
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  // the figures stand in one line, however many lines their titles take
  column: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: 2, paddingHorizontal: 1 },
  narrow: { flex: 0.65 },
  title: { textAlign: 'center', lineHeight: 16, paddingHorizontal: 3 },
  bars: { width: '100%', height: 42, alignItems: 'center', justifyContent: 'center', gap: 8 },
});
