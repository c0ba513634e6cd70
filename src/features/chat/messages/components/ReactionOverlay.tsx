/*
 * Shows a bubble with the available reactions over the whole window, next to the point that was
 * touched. The parent opens it by setting `touch`; the emojis come from the remote configuration,
 * and `placePicker` turns the point and the window's width into a position. A choice goes out
 * through `onChoose`, and a press beside the bubble or going back through `onClose`.
 */
import { Modal, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { useFilterQuery } from '@/data/remoteConfig';
import { useOpenLayer } from '@/ui/layout/openLayers';

import { chatTexts } from '../../texts';
import { PICKER, placePicker } from '../pickerPlace';
import type { TouchPoint } from '../rowActions';
import { getReactionImageItem } from './reactionImage';

/**
 * The component has no open state: it stays until the parent takes `touch` away.
 */
type Props = {
  /** Opens the choice there. */
  touch?: TouchPoint;
  /**
   * Does not lead to `onClose` here, so the receiver has to clear `touch` as well.
   */
  onChoose: (emoji: string) => void;
  onClose: () => void;
};

/** Offers the reactions that the servers know. */
export const ReactionOverlay = ({ touch, onChoose, onClose }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const { width } = useWindowDimensions();
  const { data } = useFilterQuery();
  const reactions = data?.reaction_emojies ?? [];
  // Until the configuration is there, or if it lists no reactions, a touch opens nothing, so no
  // empty bubble appears.
  const isOpen = touch !== undefined && reactions.length > 0;
  // Has to run before the early return, since hooks must be called in the same order on every
  // render.
  useOpenLayer({ open: isOpen, onBack: onClose });
  if (!isOpen) return null;

  // In a window 360 wide, a touch at x 300, y 500 gives left 134 (360 - 196 - 30) and top 436 (500
  // - 48 - 16), above the finger. At y 100 the bubble goes below, with top 116.
  const { left, top, isAbove } = placePicker(touch, width);
  // Shared by bubble and arrow, so that the two look like one shape.
  const surface = { backgroundColor: color.COLOR_SURFACE_200, borderColor: color.COLOR_BORDER_200 };
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent animationType="fade" onRequestClose={onClose}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={value.close}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.bubble, surface, { left, top }]}>
        <View style={[styles.arrow, surface, isAbove ? styles.arrowDown : styles.arrowUp]} />
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.reactions}
          style={[styles.strip, { backgroundColor: color.COLOR_SURFACE_200 }]}
        >
          {reactions.map(({ emoji }) => (
            <Pressable
              key={emoji}
              accessibilityRole="button"
              accessibilityLabel={chatTexts.reactions[emoji] ?? emoji}
              onPress={() => onChoose(emoji)}
              style={({ pressed }) => [styles.reaction, pressed && styles.pressed]}
            >
              {getReactionImageItem({ size: 24, status: emoji })}
            </Pressable>
          ))}
        </ScrollView>
      </View>
    </Modal>
  );
};

/**
 * The arrow is a square turned by 45 degrees that sticks out over the bubble's edge, with borders
 * on its two outer sides only. The strip comes after it in the markup and so paints over the inner
 * half.
 */
const styles = StyleSheet.create({
  bubble: { ...PICKER, position: 'absolute', padding: 1, borderWidth: 1, borderRadius: 24 },
  arrow: {
    position: 'absolute',
    right: 32,
    width: 12,
    height: 12,
    transform: [{ rotate: '45deg' }],
  },
  arrowDown: { bottom: -7, borderRightWidth: 1, borderBottomWidth: 1 },
  arrowUp: { top: -7, borderLeftWidth: 1, borderTopWidth: 1 },
  // covers the arrow's inner half, not the round ends
  strip: { borderRadius: 22 },
  reactions: { flexGrow: 1, flexDirection: 'row-reverse', justifyContent: 'center' },
  reaction: { width: 46, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
