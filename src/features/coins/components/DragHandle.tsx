import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

const words = { fa: 'جابه‌جایی', en: 'Move' };

/** Short enough to feel like a grip, long enough for a scroll that happens to begin here. */
const HOLD_MS = 120;

const dots = [0, 1, 2, 3, 4, 5];

type Props = { name: string; onDrag: () => void };

/** Where a row is taken hold of to move it in its list. */
export const DragHandle = ({ name, onDrag }: Props) => {
  const { color } = useTheme();
  const { language } = useTranlator();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${words[language]} ${name}`}
      delayLongPress={HOLD_MS}
      onLongPress={onDrag}
      style={styles.area}
    >
      <View style={styles.dots}>
        {dots.map((dot) => (
          <View key={dot} style={[styles.dot, { backgroundColor: color.COLOR_TEXT_200 }]} />
        ))}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  area: { width: 44, height: '100%', alignItems: 'flex-end', justifyContent: 'center' },
  dots: { width: 14, flexDirection: 'row', flexWrap: 'wrap', gap: 3 },
  dot: { width: 4, height: 4, borderRadius: 2 },
});
