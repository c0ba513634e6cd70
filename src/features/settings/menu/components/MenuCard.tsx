/*
 * The building blocks of the menu's cards. MenuCard stacks its children and draws the lines
 * between them, MenuRow places a label and a control in reading direction, and MenuLink wraps a
 * MenuRow to make all of it pressable.
 */
import { Children, type ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { ForwardChevron } from '@/ui/headers/ForwardChevron';
import { Text } from '@/ui/text/Text';

/** A group of rows with lines between them. */
export const MenuCard = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => {
  // toArray drops null, undefined and booleans, so a row left out with a condition such as
  // isSignedIn && … gets neither an empty slot nor a line. Wrappers are keyed by index: a row put
  // in before others shifts their keys.
  const { color } = useTheme();
  return (
    <View style={[styles.card, { backgroundColor: color.COLOR_SURFACE_100 }, style]}>
      {Children.toArray(children).map((row, index) => (
        <View key={index} style={index > 0 && { borderTopWidth: 1, borderColor: color.COLOR_BORDER_100 }}>
          {row}
        </View>
      ))}
    </View>
  );
};

type RowProps = {
  label: string;
  /** Stands at the far end. */
  children?: ReactNode;
};

/** A setting with its control. */
export const MenuRow = ({ label, children }: RowProps) => {
  const { color } = useTheme();
  // Its styles come after the fixed ones below, so the direction wins over the plain row.
  const direction = useDirection();
  return (
    <View style={[styles.row, direction.row]}>
      <Text size={13} numberOfLines={2} style={[styles.label, { color: color.COLOR_TEXT_400, ...direction.align }]}>
        {label}
      </Text>
      {children}
    </View>
  );
};

type LinkProps = RowProps & { onPress: () => void };

/** A row that leads somewhere. */
export const MenuLink = ({ label, onPress, children }: LinkProps) => {
  // The chevron stands in only for null or undefined children; other content, such as the logout
  // icon, replaces it.
  const { color } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <MenuRow label={label}>{children ?? <ForwardChevron color={color.COLOR_TEXT_200} />}</MenuRow>
    </Pressable>
  );
};

/**
 * The label takes all the width left over, which pushes the control to the far end.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 14, paddingHorizontal: 14 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: 8 },
  label: { flex: 1 },
  pressed: { opacity: 0.6 },
});
