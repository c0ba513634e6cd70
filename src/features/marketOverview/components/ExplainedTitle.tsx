import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { TextModeSheet } from '@/ui/sheets/TextModeSheet';
import { Text } from '@/ui/text/Text';

type Props = { title: string; description: string; accessibilityLabel?: string };

/** A title with a button that explains it. */
export const ExplainedTitle = ({ title, description, accessibilityLabel = title }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={[styles.row, direction.row]}>
      <Text
        size={16}
        weight="700"
        numberOfLines={1}
        accessibilityRole="header"
        style={{ color: color.COLOR_TEXT_500, flexShrink: 1 }}
      >
        {title}
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        hitSlop={6}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [styles.info, { opacity: pressed ? 0.5 : 1 }]}
      >
        <Icons.Info width={18} height={18} stroke={color.COLOR_TEXT_200} />
      </Pressable>
      <TextModeSheet isVisible={isOpen} title={title} description={description} onCancel={() => setIsOpen(false)} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  info: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
