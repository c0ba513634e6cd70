import { StyleSheet, View } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';

type Props = {
  color: string;
  activeColor: string;
  isActive?: boolean;
  accessibilityLabel: string;
  /** Given by the reorderable list. */
  gesture: PanGesture;
};

const dots = [0, 1, 2, 3, 4, 5];

/** Where a row is taken hold of to move it in its list. */
export const DragHandle = ({ color, activeColor, isActive = false, accessibilityLabel, gesture }: Props) => (
  <GestureDetector gesture={gesture}>
    <View
      accessible
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      style={[styles.area, { opacity: isActive ? 1 : 0.6 }]}
    >
      <View style={styles.dots}>
        {dots.map((dot) => (
          <View key={dot} style={[styles.dot, { backgroundColor: isActive ? activeColor : color }]} />
        ))}
      </View>
    </View>
  </GestureDetector>
);

const styles = StyleSheet.create({
  area: { width: 36, height: '100%', alignItems: 'flex-end', justifyContent: 'center' },
  dots: { width: 14, flexDirection: 'row', flexWrap: 'wrap', gap: 3 },
  dot: { width: 4, height: 4, borderRadius: 2 },
});
