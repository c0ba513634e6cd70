import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

/** Short facts side by side, the chief ones in the app's colour. */
export const TextChips = ({ texts, isChief }: { texts: string[]; isChief?: boolean }) => {
  const { color } = useTheme();
  const direction = useDirection();
  const look = isChief
    ? { backgroundColor: color.COLOR_PRIMARY_LIGHT, borderColor: color.COLOR_PRIMARY_LIGHT }
    : { backgroundColor: color.COLOR_SURFACE_100, borderColor: color.COLOR_BORDER_200 };
  return (
    <View style={[styles.row, direction.row]}>
      {[...new Set(texts)].map((text) => (
        <View key={text} style={[styles.chip, look]}>
          <Text size={12} numberOfLines={1} style={{ color: isChief ? color.COLOR_PRIMARY : color.COLOR_TEXT_300 }}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', gap: 8 },
  chip: { maxWidth: '100%', borderWidth: 1, borderRadius: 8, paddingHorizontal: 10, paddingVertical: 4 },
});
