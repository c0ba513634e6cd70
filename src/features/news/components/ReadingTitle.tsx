import { StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import { READING_SIDE } from './ReadingPage';

export const ReadingTitle = ({ children }: { children?: string }) => {
  const { color } = useTheme();
  return (
    <Text
      accessibilityRole="header"
      size={18}
      weight="bold"
      style={[styles.title, useDirection().text, { color: color.COLOR_TEXT_400 }]}
    >
      {children}
    </Text>
  );
};

const styles = StyleSheet.create({
  title: {
    lineHeight: 32,
    paddingHorizontal: READING_SIDE,
    paddingVertical: 14,
  },
});
