import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

/** The name of the portfolio on screen; it leads to the others. */
export const PortfolioTitle = ({ name, onPress }: { name: string; onPress: () => void }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${value.portfolios_list}, ${name}`}
      onPress={onPress}
      style={({ pressed }) => [styles.row, direction.row, { opacity: pressed ? 0.6 : 1 }]}
    >
      <Text weight="500" numberOfLines={1} style={{ color: color.COLOR_TEXT_500, flexShrink: 1 }}>
        {name}
      </Text>
      <View>
        <Icons.Down width={16} height={16} stroke={color.COLOR_TEXT_300} />
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({ row: { height: 50, alignItems: 'center', gap: 8, paddingHorizontal: 20 } });
