/*
 * Draws a row of `count` bars over the bottom of its parent, with the one at `index` wider and in
 * another colour. It keeps no state, and an `index` outside the range, such as -1 for an empty
 * list, marks none.
 */
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';

export const Dots = ({ count, index }: { count: number; index: number }) => {
  const { color } = useTheme();
  return (
    <View style={styles.row}>
      {Array.from({ length: count }, (_, dot) => (
        <View
          key={dot}
          style={[
            styles.dot,
            dot === index
              ? { width: 20, backgroundColor: color.COLOR_TEXT_ON }
              : { width: 8, backgroundColor: color.COLOR_GLASS_200 },
          ]}
        />
      ))}
    </View>
  );
};

/**
 * `pointerEvents` lets a swipe that starts on the row reach what lies beneath it.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 5,
    width: '100%',
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  dot: { height: 3, borderRadius: 2, margin: 3 },
});
