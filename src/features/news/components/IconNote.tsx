import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import type { Icon } from '@/ui/icons/icon';
import { Text } from '@/ui/text/Text';

type Props = {
  icon: Icon;
  /** Says what the icon shows, where the fact alone does not. */
  name?: string;
  children: string;
};

/** A short fact beside its icon; without the fact there is no icon either. */
export const IconNote = ({ icon: Drawing, name, children }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  if (!children) return null;
  return (
    <View style={[styles.note, direction.row]}>
      <Drawing width={16} height={16} stroke={color.COLOR_TEXT_300} />
      <Text
        accessibilityLabel={name && `${name} ${children}`}
        size={11}
        numberOfLines={2}
        style={[styles.text, { color: color.COLOR_TEXT_300 }]}
      >
        {children}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  note: { flexShrink: 1, alignItems: 'center', gap: 5, pointerEvents: 'none' },
  text: { flexShrink: 1 },
});
