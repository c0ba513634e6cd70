import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { Text } from '@/ui/text/Text';

const shortcuts = [
  { id: 'watchlist', icon: 'ShortcutWatchlist' },
  { id: 'alerts', icon: 'ShortcutAlerts' },
  { id: 'returns', icon: 'ShortcutRoi' },
  { id: 'converter', icon: 'ShortcutConverter' },
  { id: 'market', icon: 'ShortcutMarketOverview' },
] as const;

export type Shortcut = (typeof shortcuts)[number]['id'];

/** The row of shortcuts. */
export const MarketOverview = ({ onSelect }: { onSelect: (id: Shortcut) => void }) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  return (
    <View style={[styles.row, direction.row]}>
      {shortcuts.map(({ id, icon }) => {
        const Drawing = Icons[icon];
        const label = value[`home_overview_${id}`];
        return (
          <Pressable
            key={id}
            accessibilityRole="button"
            accessibilityLabel={label}
            onPress={() => onSelect(id)}
            style={({ pressed }) => [styles.item, { opacity: pressed ? 0.65 : 1 }]}
          >
            <Drawing width={40} height={40} />
            <Text size={11} numberOfLines={2} style={[styles.label, { color: color.COLOR_TEXT_300 }]}>
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 8, paddingVertical: 16 },
  item: { flex: 1, alignItems: 'center', gap: 8, paddingHorizontal: 2 },
  label: { textAlign: 'center', lineHeight: 16 },
});
