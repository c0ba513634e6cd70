/*
 * Draws one tab, with its icon and label looked up by route name, and passes presses on to its
 * owner. Focus feeds the accessibility state, while the highlight feeds ink and weight; during a
 * scrub the drawn choice can therefore differ from the tab that is really selected.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { standOut } from '@/core/utils/colors';
import { Text } from '@/ui/text/Text';

import { getTabLook } from './tabLooks';

type Props = {
  route: string;
  isFocused: boolean;
  /** Drawn as the chosen tab: the focused one, or during a scrub the one under the finger. */
  isHighlighted: boolean;
  /**
   * Comes before onPress; the bar uses it to forget that an earlier touch was a scrub.
   */
  onPressIn: () => void;
  onPress: () => void;
};

export const TabBarItem = ({ route, isFocused, isHighlighted, onPressIn, onPress }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const { icon: TabIcon, size, getLabel } = getTabLook(route);
  const label = getLabel(value);
  // The ink is worked out against the ground it stands on: the indicator is filled with
  // COLOR_OPACITY and lies on the capsule's COLOR_SURFACE_100.
  const chosenInk = standOut(color.COLOR_PRIMARY, color.COLOR_OPACITY, 4.5, color.COLOR_SURFACE_100);
  const ink = isHighlighted ? chosenInk : color.COLOR_TEXT_300;
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={label}
      aria-selected={isFocused}
      testID={`bottom-tab-${route}`}
      onPressIn={onPressIn}
      onPress={onPress}
      style={styles.tab}
    >
      <View style={styles.icon}>
        <TabIcon width={size} height={size} stroke={ink} />
      </View>
      <Text size={10} weight={isHighlighted ? 600 : 400} numberOfLines={1} style={[styles.label, { color: ink }]}>
        {label}
      </Text>
    </Pressable>
  );
};

/**
 * flex 1 with minWidth 0 makes the tabs equally wide however long their labels are. The indicator
 * and tabAtPoint count on that, as both take a cell to be the row's width divided by the number of
 * tabs.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, minWidth: 0, minHeight: 44, alignItems: 'center', justifyContent: 'center', gap: 1 },
  icon: { height: 25, justifyContent: 'center' },
  label: { lineHeight: 15, includeFontPadding: false },
});
