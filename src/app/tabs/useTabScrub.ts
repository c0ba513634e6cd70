/*
 * Moves the indicator behind the tabs after presses, drags and changes of focus. The gesture
 * callbacks run on the UI thread and move the shared position there; they send the start, a change
 * of hovered tab and the end to React, where the preview is kept and the tab selected. A scrub is
 * marked twice, by dragging for the UI thread and by isScrubbing for React, and settle clears both
 * when focus or width changes. The gesture stays disabled until the row has reported its width.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useScreenReader } from '@/core/screen/useScreenReader';

import { tabAtPoint } from './tabAtPoint';

const ROW_HEIGHT = 48;
const HOLD = 250;
/**
 * Says "no tab" where a number is needed; real indexes start at 0, so it cannot be mistaken for
 * one.
 */
const OUTSIDE = -1;

type Options = {
  count: number;
  focusedIndex: number;
  /** Returns the tab that is focused from then on. */
  selectTab: (index: number) => number;
  onHold: (index: number) => void;
};

/**
 * The indicator behind the focused tab. It slides there after a press; held for a moment it follows the finger over the
 * row, and the tab under which the finger lifts is selected. The finger is followed on the UI thread alone.
 */
export const useTabScrub = ({ count, focusedIndex, selectTab, onHold }: Options) => {
  const [rowWidth, setRowWidth] = useState(0);
  // from is the tab focused when the preview was made. With tab 1 focused and the finger on 3 it
  // holds index 3 and from 1; once tab 2 gets the focus, from no longer matches and 2 is
  // highlighted.
  const [preview, setPreview] = useState<{ index: number; from: number }>();
  const hasScreenReader = useScreenReader();
  const isScrubbing = useRef(false);
  // lifting the finger after a scrub is not a press
  const skipsPress = useRef(false);
  // The row width for which the indicator was last placed, 0 before the first layout.
  const placedWidth = useRef(0);

  const position = useSharedValue(0);
  const dragging = useSharedValue(false);
  const hovered = useSharedValue(OUTSIDE);
  // The focused index for the UI thread, renewed by settle; the indicator returns to it when the
  // finger leaves the row.
  const focused = useSharedValue(focusedIndex);
  const reduceMotion = useSharedValue(false);
  const cellWidth = rowWidth / count;

  const moveIndicator = (target: number) => {
    'worklet';
    position.set(reduceMotion.get() ? target : withTiming(target, { duration: 180 }));
  };

  useEffect(() => {
    const setReduceMotion = (isOn: boolean) => reduceMotion.set(isOn);
    // The listener reports changes only, so the present setting is asked for too. If that fails,
    // the indicator goes on sliding.
    AccessibilityInfo.isReduceMotionEnabled().then(setReduceMotion, () => {});
    const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduceMotion);
    return () => subscription.remove();
  }, [reduceMotion]);

  useEffect(() => {
    // The gesture is off while a screen reader runs. A mark left by an earlier scrub would swallow
    // an activation that comes without a press-in.
    if (hasScreenReader) skipsPress.current = false;
  }, [hasScreenReader]);

  const settle = useEffectEvent((target: number, width: number) => {
    isScrubbing.current = false;
    dragging.set(false);
    focused.set(focusedIndex);
    // the first layout and a turn of the phone place it at once
    if (placedWidth.current === width) moveIndicator(target);
    else position.set(target);
    placedWidth.current = width;
  });
  useEffect(() => settle(focusedIndex * cellWidth, rowWidth), [focusedIndex, cellWidth, rowWidth]);

  const beginScrub = (index: number) => {
    // This call arrives from the UI thread with a delay. If settle has ended the scrub meanwhile,
    // it must not begin here.
    if (!dragging.get()) return;
    isScrubbing.current = true;
    skipsPress.current = true;
    setPreview({ index, from: focusedIndex });
    onHold(index);
  };
  const previewTab = (index: number) => {
    if (isScrubbing.current) setPreview(index === OUTSIDE ? undefined : { index, from: focusedIndex });
  };
  const finishScrub = (index: number) => {
    if (!isScrubbing.current) return;
    isScrubbing.current = false;
    dragging.set(false);
    setPreview(undefined);
    // Lifting outside the row or a cancelled gesture returns to the focused tab. Otherwise
    // selectTab has the last word: with cells of 60 and tab 1 focused, lifting over tab 3 slides
    // to 180, or back to 60 if the change was prevented.
    moveIndicator((index === OUTSIDE ? focusedIndex : selectTab(index)) * cellWidth);
  };

  // A touch shorter than HOLD milliseconds stays a press. Once active, the pan survives leaving
  // the row, so the finger can come back and go on.
  const gesture = usePanGesture({
    enabled: !hasScreenReader && rowWidth > 0,
    activateAfterLongPress: HOLD,
    maxPointers: 1,
    shouldCancelWhenOutside: false,
    onActivate: ({ x, y }) => {
      'worklet';
      const index = tabAtPoint(x, y, rowWidth, ROW_HEIGHT, count);
      // dragging stays false, and the later callbacks ignore the rest of this gesture.
      if (index === undefined) return;
      dragging.set(true);
      hovered.set(index);
      moveIndicator(index * cellWidth);
      scheduleOnRN(beginScrub, index);
    },
    onUpdate: ({ x, y }) => {
      'worklet';
      if (!dragging.get()) return;
      const index = tabAtPoint(x, y, rowWidth, ROW_HEIGHT, count) ?? OUTSIDE;
      // Inside the row the indicator is centred on the finger and held within the edges: at width
      // 300 with cells of 60, x = 10 gives -20, raised to 0, and x = 290 gives 260, lowered to
      // 240.
      if (index === OUTSIDE) moveIndicator(focused.get() * cellWidth);
      else position.set(Math.min(Math.max(x - cellWidth / 2, 0), rowWidth - cellWidth));
      // React hears of a move only when the finger enters another tab or crosses the row's edge,
      // not on each update.
      if (index === hovered.get()) return;
      hovered.set(index);
      scheduleOnRN(previewTab, index);
    },
    onDeactivate: ({ x, y, canceled }) => {
      'worklet';
      if (!dragging.get()) return;
      const index = canceled ? undefined : tabAtPoint(x, y, rowWidth, ROW_HEIGHT, count);
      scheduleOnRN(finishScrub, index ?? OUTSIDE);
    },
  });

  const press = (index: number) => {
    if (!isScrubbing.current && !skipsPress.current) moveIndicator(selectTab(index) * cellWidth);
  };
  const indicatorStyle = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() }] }));

  return {
    gesture,
    press,
    // A new touch clears the mark before it can turn into a press or, after the hold, into a scrub
    // that sets it again.
    pressIn: () => {
      skipsPress.current = false;
    },
    setRowWidth,
    // the focused tab may change under the finger, and that ends the scrub
    highlightedIndex: preview?.from === focusedIndex ? preview.index : focusedIndex,
    indicatorStyle: [{ width: cellWidth, opacity: rowWidth > 0 ? 1 : 0 }, indicatorStyle],
  };
};
