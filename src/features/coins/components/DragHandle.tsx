/*
 * Gives a list row a handle of six dots that lifts it after a short hold. A screen reader user
 * gets two actions instead, each of which moves the row by one place. Both ways end in the `grip`
 * passed in; nothing about the order is kept here.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import type { RowGrip } from '../models';

const words = {
  fa: { name: 'جابه‌جایی', up: 'انتقال به بالا', down: 'انتقال به پایین' },
  en: { name: 'Move', up: 'Move up', down: 'Move down' },
};

/** Short enough to feel like a grip, long enough for a scroll that happens to begin here. */
const HOLD_MS = 120;

/**
 * They wrap into three rows of two: two dots and a gap take 4 + 3 + 4 = 11 of the 14 wide box, a
 * third would need 18.
 */
const dots = [0, 1, 2, 3, 4, 5];

/**
 * `grip.move` takes a step: the action 'up' gives -1, the other one 1. `grip.place` is read out as
 * the handle's value.
 */
type Props = { name: string; grip: RowGrip };

/** Where a row is taken hold of to move it in its list. */
export const DragHandle = ({ name, grip }: Props) => {
  const { color } = useTheme();
  const texts = words[useTranlator().language];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${texts.name} ${name}`}
      aria-valuetext={grip.place}
      accessibilityActions={[
        { name: 'up', label: texts.up },
        { name: 'down', label: texts.down },
      ]}
      onAccessibilityAction={({ nativeEvent }) => grip.move(nativeEvent.actionName === 'up' ? -1 : 1)}
      delayLongPress={HOLD_MS}
      onLongPress={grip.lift}
      style={styles.area}
    >
      <View style={styles.dots}>
        {dots.map((dot) => (
          <View key={dot} style={[styles.dot, { backgroundColor: color.COLOR_TEXT_200 }]} />
        ))}
      </View>
    </Pressable>
  );
};

/**
 * The touch area is 44 wide and as high as the row, though the dots fill only its far end.
 */
const styles = StyleSheet.create({
  area: { width: 44, height: '100%', alignItems: 'flex-end', justifyContent: 'center' },
  dots: { width: 14, flexDirection: 'row', flexWrap: 'wrap', gap: 3 },
  dot: { width: 4, height: 4, borderRadius: 2 },
});
