import { StyleSheet } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { WrittenText } from '@/ui/text/WrittenText';

import { READING_SIDE } from './ReadingPage';

export const ReadingTitle = ({ children }: { children?: string }) => {
  const { color } = useTheme();
  return (
    <WrittenText
      takesItsSide
      accessibilityRole="header"
      size={18}
      weight="bold"
      style={[styles.title, { color: color.COLOR_TEXT_400 }]}
    >
      {children}
    </WrittenText>
  );
};

const styles = StyleSheet.create({
  title: {
    lineHeight: 32,
    paddingHorizontal: READING_SIDE,
    paddingVertical: 14,
  },
});
