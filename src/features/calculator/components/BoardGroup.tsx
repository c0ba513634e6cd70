/*
 * Puts a frame around its children and a line above each row but the first, so that callers can
 * pass rows, or conditions for rows, without thinking of the borders.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';

/** Rows in a frame, with lines between them. */
export const BoardGroup = ({ children }: { children: ReactNode }) => {
  const { color } = useTheme();
  const borderColor = color.COLOR_BORDER_200;
  // Children.toArray drops null, undefined and booleans. A row switched off with && therefore
  // leaves no empty line behind, and index 0 is the first row that is drawn.
  return (
    <View style={[styles.frame, { borderColor }]}>
      {Children.toArray(children).map((row, index) => (
        // the rows never change places
        <View key={index} style={index > 0 && [styles.line, { borderColor }]}>
          {row}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { borderWidth: 1, borderRadius: 12 },
  line: { borderTopWidth: 1 },
});
