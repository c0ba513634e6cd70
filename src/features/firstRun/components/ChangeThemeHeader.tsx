import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { useSurfaceStatusBar } from '@/ui/navigation/useSurfaceStatusBar';

const sides = [
  { name: 'light', icon: Icons.Sun, hitSlop: { top: 7, bottom: 7, left: 9 } },
  { name: 'dark', icon: Icons.Moon, hitSlop: { top: 7, bottom: 7, right: 9 } },
] as const;

/** The light and dark switch at the top of every first-run screen. */
export const ChangeThemeHeader = () => {
  const { color, theme, toggleTheme } = useTheme();
  const { value } = useTranlator();
  useSurfaceStatusBar();

  return (
    <View accessibilityRole="radiogroup" style={styles.row}>
      {sides.map(({ name, icon: SideIcon, hitSlop }) => (
        <Pressable
          key={name}
          accessibilityRole="radio"
          accessibilityLabel={value[name]}
          aria-checked={theme === name}
          hitSlop={hitSlop}
          onPress={() => toggleTheme(name)}
          style={styles.side}
        >
          <SideIcon
            width={20}
            height={20}
            strokeWidth={1.5}
            stroke={theme === name ? color.COLOR_PRIMARY : color.COLOR_TEXT_100}
          />
        </Pressable>
      ))}
      <View style={[styles.divider, { backgroundColor: color.COLOR_BORDER_200 }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', width: 70, height: 30, marginVertical: 15 },
  side: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  divider: { position: 'absolute', left: 34.5, width: 1, height: 12 },
});
