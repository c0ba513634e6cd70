import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useChartColorSetting } from '@/core/settings/appSettings';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

import { MenuLink } from './MenuCard';

/** Opens the choice of colours; a chosen colour is shown and can be taken back. */
export const ChartColorRow = ({ onPress }: { onPress: () => void }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const { defaultChartColor, setDefaultChartColor } = useChartColorSetting();
  if (!defaultChartColor) return <MenuLink label={value.menu_chart_color} onPress={onPress} />;

  return (
    <View style={[styles.row, direction.row]}>
      <View style={styles.link}>
        <MenuLink label={value.menu_chart_color} onPress={onPress}>
          <View style={[styles.swatch, { backgroundColor: defaultChartColor, borderColor: color.COLOR_BORDER_200 }]} />
        </MenuLink>
      </View>
      <View style={[styles.divider, { backgroundColor: color.COLOR_BORDER_200 }]} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={value.refreshMenuColor}
        onPress={() => setDefaultChartColor('')}
        style={({ pressed }) => [styles.reset, direction.row, pressed && { opacity: 0.6 }]}
      >
        <Icons.Refresh width={14} height={14} stroke={color.COLOR_TEXT_200} />
        <Text size={11} style={{ color: color.COLOR_TEXT_200 }}>
          {value.refreshMenuColor}
        </Text>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 8 },
  link: { flex: 1 },
  reset: { alignItems: 'center', gap: 4, minHeight: 44 },
  divider: { width: 1, height: 18 },
  swatch: { width: 30, height: 18, borderRadius: 5, borderWidth: 1 },
});
