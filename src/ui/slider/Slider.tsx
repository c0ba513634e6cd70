/*
 * Shows slides in a paging list that moves on by timer and marks the current one in `Dots`. Timer
 * and swipes meet in `position`: a step writes its target there and scrolls, while the list
 * reports what has come into view through `showPosition`, which corrects `position` and moves the
 * dot. A new number of slides, or a change of the reduced motion setting, starts again from the
 * first slide.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, type FlatListInstance, StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import { getLoopingNextListIndex } from '@/core/utils/listIndex';

import { widthPercentageToDP } from '../layout/constants';
import { Dots } from './Dots';
import { type Slide, SlideCard } from './SlideCard';

/**
 * Leaves 20 on both sides of the screen. A page of the list is exactly this wide, so slide 2
 * starts at 2 * WIDTH.
 */
const WIDTH = widthPercentageToDP(100) - 40;
const HEIGHT = 200;
const PERIOD = 3000;
/** The list takes its place first. */
const SETTLING = 100;

/**
 * A slide counts as shown once half of it has been visible for 300 ms, so slides that merely pass
 * by don't move the dot. It stands outside the component because the list expects the same object
 * for its whole life.
 */
const viewability = { itemVisiblePercentThreshold: 50, minimumViewTime: 300 };

/**
 * `onPress` gets the caller's own item back, with whatever fields it has beyond those of `Slide`.
 */
type Props<Item> = { slides: Item[]; onPress: (slide: Item) => void };

/** Pinned items, one at a time: they change by themselves and begin again after the last. */
export const Slider = <Item extends Slide>({ slides, onPress }: Props<Item>) => {
  const list = useRef<FlatListInstance>(null);
  const [index, setIndex] = useState(0);
  /** Where the next step starts: a swipe moves it, and each step ahead of what is shown. */
  const position = useRef(0);
  const reduceMotion = useReducedMotion();
  const count = slides.length;

  useEffect(() => {
    let steps: ReturnType<typeof setInterval> | undefined;
    const goOn = () => {
      const next = getLoopingNextListIndex(position.current, count) ?? 0;
      position.current = next;
      list.current?.scrollToOffset({ offset: next * WIDTH, animated: true });
    };
    const start = setTimeout(() => {
      list.current?.scrollToOffset({ offset: 0, animated: false });
      position.current = 0;
      // The first step comes 100 + 3000 ms after mounting. A single slide, or reduced motion, gets
      // no timer, and swiping still works.
      if (count > 1 && !reduceMotion) steps = setInterval(goOn, PERIOD);
    }, SETTLING);
    // Both are needed: before SETTLING has passed there is just the timeout to stop, afterwards
    // the interval.
    return () => {
      clearTimeout(start);
      clearInterval(steps);
    };
  }, [count, reduceMotion]);

  // the list takes no other function later on
  const [showPosition] = useState(() => ({ viewableItems }: { viewableItems: { index?: number | null }[] }) => {
    // Nothing may count as visible in the middle of a swipe; the last known place then stays.
    const shown = viewableItems[0]?.index;
    if (typeof shown !== 'number') return;
    position.current = shown;
    setIndex(shown);
  });

  return (
    <View style={styles.frame}>
      <FlatList
        ref={list}
        data={slides}
        renderItem={({ item }) => <SlideCard slide={item} onPress={() => onPress(item)} style={styles.slide} />}
        keyExtractor={(_slide, at) => String(at)}
        getItemLayout={(_slides, at) => ({ length: WIDTH, offset: at * WIDTH, index: at })}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        windowSize={3}
        viewabilityConfig={viewability}
        onViewableItemsChanged={showPosition}
      />
      <Dots count={count} index={Math.min(index, count - 1)} />
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { width: WIDTH, height: HEIGHT, alignSelf: 'center', borderRadius: 10, overflow: 'hidden' },
  slide: { width: WIDTH, height: HEIGHT },
});
