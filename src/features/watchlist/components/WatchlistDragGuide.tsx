/*
 * Wraps a list and, one time, lays a dimmed guide over it that shows how a row is dragged.
 * useGuide decides when: the list is enabled, its page has focus, the stored setting says unseen,
 * and a short wait after the navigation has passed. The guide is then placed from firstRowTop,
 * with a pulsing ring over the first row and a card with a looping demonstration below it. While
 * it shows, the children are inert; a press on the dimmed area or on the confirm button takes it
 * away.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useWatchlistDragGuideSetting } from '@/core/settings/guideSettings';
import { useTheme } from '@/core/theme/theme';
import { Inert } from '@/platform/Inert';
import { LayoutConstants } from '@/ui/layout/constants';
import { useCycle } from '@/ui/loading/useCycle';
import { runAfterNavigationTransitions } from '@/ui/navigation/transitions';
import { SheetButton } from '@/ui/sheets/SheetButton';
import { SectionTitle } from '@/ui/text/SectionTitle';
import { Text } from '@/ui/text/Text';

const DELAY_MS = 600;
const ROW_HEIGHT = LayoutConstants.COIN_ITEM_HEIGHT;
const RING = 44;

/** Whether the guide is on screen: once in the app's life, when a list that can be put in order has come to rest. */
const useGuide = (enabled: boolean) => {
  const isFocused = useIsFocused();
  const { watchlistDragGuideSeen, markWatchlistDragGuideSeen } = useWatchlistDragGuideSetting();
  // Kept apart from isDue, because marking the guide as seen turns isDue false at the very moment
  // the guide appears.
  const [isVisible, setIsVisible] = useState(false);
  const isDue = enabled && isFocused && !watchlistDragGuideSeen;

  // Two waits follow each other, first the transitions and then DELAY_MS. If the page loses focus
  // or the list is disabled in between, isDue turns false, the cleanup stops both, and the guide
  // remains unseen for another time.
  useEffect(() => {
    if (!isDue) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const waiting = runAfterNavigationTransitions(() => {
      timer = setTimeout(() => {
        // Marked when it appears and not when it is dismissed, so leaving the page without a press
        // counts as having seen it.
        markWatchlistDragGuideSeen();
        setIsVisible(true);
      }, DELAY_MS);
    });
    // The timer may not exist yet when this runs; clearTimeout does nothing with undefined.
    return () => {
      waiting.cancel();
      clearTimeout(timer);
    };
  }, [isDue, markWatchlistDragGuideSeen]);

  // who leaves while it shows has seen it
  if (isVisible && !isFocused) setIsVisible(false);
  return { isVisible, hide: () => setIsVisible(false) };
};

const Pulse = () => {
  const { color } = useTheme();
  const progress = useCycle(1400);
  // The ring grows as it fades, quickly at first and then slower. At a progress of 0.5 the eased
  // value is 1 - 0.5² = 0.75, which gives an opacity of 0.225 and a scale of 1.225.
  const ring = useAnimatedStyle(() => {
    const eased = Easing.out(Easing.quad)(progress.get());
    return {
      opacity: interpolate(eased, [0, 1], [0.9, 0]),
      transform: [{ scale: interpolate(eased, [0, 1], [0.7, 1.4]) }],
    };
  });
  return <Animated.View style={[styles.ring, { borderColor: color.COLOR_PRIMARY }, ring]} />;
};

/** One row that is moved past another. */
const Demonstration = () => {
  const { color } = useTheme();
  const progress = useCycle(1400);
  // The squared sine starts and ends at rest, so the loop has no visible seam: the bar is 0 down
  // at progress 0, 7 at 0.25, 14 at 0.5 and back at 0 at 1. It is rendered after the faint bar,
  // and so passes over it.
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateY: 14 * Math.sin(Math.PI * progress.get()) ** 2 }],
  }));
  return (
    <View style={styles.demonstration}>
      <View style={[styles.bar, styles.passed, { backgroundColor: color.COLOR_PRIMARY }]} />
      <Animated.View style={[styles.bar, { backgroundColor: color.COLOR_PRIMARY }, moved]} />
    </View>
  );
};

type Props = {
  /** The list stands still and has rows to move. */
  enabled: boolean;
  /** From the top of the list to its first row. */
  firstRowTop: number;
  /** The list. */
  children: ReactNode;
};

/** Shows once, over its children, how a row is moved. */
export const WatchlistDragGuide = ({ enabled, firstRowTop, children }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const { isVisible, hide } = useGuide(enabled);

  // The ring is centred on the first row and the card hangs 12 below that row. With rows 64 high
  // and the first at 40, the ring starts at 40 + (64 - 44) / 2 = 50 and the card at 40 + 64 + 12 =
  // 116. The ring ignores touches, so a press there lands on the dimmed area and hides the guide.
  const guide = (
    <View style={styles.layer}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={value.watchlist_drag_guide_confirm}
        onPress={hide}
        style={[StyleSheet.absoluteFill, styles.dim]}
      />
      <View style={[styles.handle, { top: firstRowTop + (ROW_HEIGHT - RING) / 2 }]}>
        <View style={[styles.ring, { borderColor: color.COLOR_PRIMARY }]} />
        <Pulse />
      </View>
      <View style={[styles.card, { top: firstRowTop + ROW_HEIGHT + 12, backgroundColor: color.COLOR_SURFACE_100 }]}>
        <View style={[styles.caret, { backgroundColor: color.COLOR_SURFACE_100 }]} />
        <View style={[styles.lesson, direction.row]}>
          <Demonstration />
          <View style={styles.texts}>
            <SectionTitle>{value.watchlist_drag_guide_title}</SectionTitle>
            <Text size={13} style={[styles.description, direction.text, { color: color.COLOR_TEXT_300 }]}>
              {value.watchlist_drag_guide_description}
            </Text>
          </View>
        </View>
        <View style={direction.row}>
          <View style={styles.space} />
          <SheetButton
            title={value.watchlist_drag_guide_confirm}
            size={14}
            color={color.COLOR_ON_PRIMARY}
            backgroundColor={color.COLOR_PRIMARY}
            onPress={hide}
            style={styles.confirm}
          />
        </View>
      </View>
    </View>
  );
  // The wrapper stays in place whether or not the guide shows, and only its flag changes; adding
  // and removing it would remount the list and lose its state.
  return (
    <>
      <Inert when={isVisible}>{children}</Inert>
      {isVisible && guide}
    </>
  );
};

/**
 * The ring's centre lies 5 + 22 = 27 from the right edge and the caret's 16 + 6 + 6 = 28, so the
 * card points at the ring. Moving one calls for moving the other.
 */
const styles = StyleSheet.create({
  // above the column titles
  layer: { ...StyleSheet.absoluteFill, zIndex: 1001 },
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.55)' },
  handle: { position: 'absolute', right: 5, width: RING, height: RING, pointerEvents: 'none' },
  ring: { ...StyleSheet.absoluteFill, borderWidth: 2, borderRadius: RING / 2 },
  card: { position: 'absolute', left: 16, right: 16, gap: 8, padding: 16, borderRadius: 12 },
  caret: { position: 'absolute', top: -6, right: 6, width: 12, height: 12, transform: [{ rotate: '45deg' }] },
  lesson: { gap: 14 },
  texts: { flex: 1, gap: 8 },
  demonstration: { width: 36, height: 36, justifyContent: 'space-between' },
  bar: { height: 12, borderRadius: 4 },
  passed: { position: 'absolute', left: 0, right: 0, top: 18, opacity: 0.3 },
  description: { lineHeight: 22 },
  space: { flex: 1 },
  confirm: { height: 44, paddingHorizontal: 20 },
});
