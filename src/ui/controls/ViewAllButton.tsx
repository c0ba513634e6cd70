import { Pressable, StyleSheet } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import { ForwardChevron } from '../headers/ForwardChevron';
import { Text } from '../text/Text';

/** Leads from the first rows of a list to all of them. */
export const ViewAllButton = ({ label, onPress }: { label: string; onPress: () => void }) => {
  const { color } = useTheme();
  const flexDirection = useTranlator().language === 'fa' ? 'row' : 'row-reverse';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { flexDirection, borderColor: color.COLOR_BORDER_200, opacity: pressed ? 0.65 : 1 },
      ]}
    >
      <ForwardChevron size={20} color={color.COLOR_PRIMARY} />
      <Text size={13} weight="500" style={{ color: color.COLOR_PRIMARY }}>
        {label}
      </Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  button: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderRadius: 12,
  },
});
