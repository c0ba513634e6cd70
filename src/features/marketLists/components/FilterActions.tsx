import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

type Props = { onApply: () => void; onClear: () => void };

/** The bar under the filters. */
export const FilterActions = ({ onApply, onClear }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  return (
    <View
      style={[
        styles.bar,
        {
          ...direction.row,
          backgroundColor: color.COLOR_SURFACE_100,
          borderTopColor: color.COLOR_BORDER_200,
        },
      ]}
    >
      <Pressable
        testID="market-filters-apply"
        accessibilityRole="button"
        onPress={onApply}
        style={({ pressed }) => [
          styles.button,
          styles.apply,
          { backgroundColor: color.COLOR_PRIMARY, opacity: pressed ? 0.75 : 1 },
        ]}
      >
        <Text weight="500" style={{ color: color.COLOR_ON_PRIMARY }}>
          {value.market_list_filters_apply}
        </Text>
      </Pressable>
      <Pressable
        testID="market-filters-reset"
        accessibilityRole="button"
        onPress={onClear}
        style={({ pressed }) => [styles.button, { opacity: pressed ? 0.6 : 1 }]}
      >
        <Text size={13} style={{ color: color.COLOR_TEXT_300 }}>
          {value.market_list_filters_reset}
        </Text>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { gap: 8, paddingHorizontal: 20, paddingVertical: 12, borderTopWidth: 1 },
  button: { height: 46, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12, borderRadius: 10 },
  apply: { flex: 1 },
});
