import { StyleSheet } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import { READING_SIDE } from './ReadingPage';

/** Persian, as the text below it. */
export const ReadingTitle = ({ children }: { children?: string }) => {
  const { color } = useTheme();
  return (
    <Text accessibilityRole="header" size={18} weight="bold" style={[styles.title, { color: color.COLOR_TEXT_400 }]}>
      {children}
    </Text>
  );
};

const styles = StyleSheet.create({
  title: {
    lineHeight: 32,
    paddingHorizontal: READING_SIDE,
    paddingVertical: 14,
    textAlign: 'right',
    writingDirection: 'rtl',
  },
});
