/*
 * Runs a pager in which scroll position and React state follow each other. A swipe goes from the
 * scroll handler through `scheduleOnRN` to `followScroll`; a press goes from `goOn` to
 * `changePage` and on to `scrollTo`. `scrollX` drives the animations, while `index` redraws the
 * buttons and tells the pages which one is current. Both ways out, skipping and pressing on after
 * the last page, call `endFirstRun` before they navigate.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedRef,
  useAnimatedScrollHandler,
  useReducedMotion,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { checkJwtIsExist } from '@/core/utils/account';
import { getNextListIndex } from '@/core/utils/listIndex';
import { LayoutConstants } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import { navigateToBottomTab } from '@/ui/navigation/navigation';

import { Buttons } from '../components/Buttons';
import { ChangeThemeHeader } from '../components/ChangeThemeHeader';
import { IntroItem } from '../components/IntroItem';
import { Paginator } from '../components/Paginator';
import { endFirstRun } from '../endFirstRun';
import { introPages } from '../introPages';

/** Five pages about the app, to swipe or to press through, or to skip. */
export const Intro = () => {
  const navigation = useNavigation();
  const reduceMotion = useReducedMotion();
  const list = useAnimatedRef<Animated.ScrollView>();
  const scrollX = useSharedValue(0);
  // The last page that the handler reported, so that the JS thread is called once for a change of
  // page and not for each scroll event.
  const pageInView = useSharedValue(0);
  // a second press may come before the page has been redrawn
  const current = useRef(0);
  const [index, setIndex] = useState(0);

  /** Where a press leads while the list still slides past other pages. */
  const aim = useRef<number>(undefined);

  const changePage = (next: number) => {
    current.current = next;
    setIndex(next);
  };
  const followScroll = (page: number) => {
    // Two quick presses on page 0 aim at page 2. The slide then reports page 1, which is dropped
    // here, or else `current` would fall back and a third press would lead to page 2 again.
    // Arriving at page 2 clears the aim, and swipes count from then on.
    if (aim.current !== undefined && aim.current !== page) return;
    aim.current = undefined;
    changePage(page);
  };

  // a slide that had not ended when another screen came stopped half-way
  useFocusEffect(
    useCallback(() => list.current?.scrollTo({ x: current.current * LayoutConstants.WIDTH, animated: false }), [list]),
  );

  const handleScroll = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    // under another screen a browser takes the list out of the layout
    if (!layoutMeasurement.width) return;
    scrollX.set(contentOffset.x);
    // The page changes at the halfway point: at a width of 400, an offset of 199 is still page 0
    // and 200 is page 1.
    const page = Math.round(contentOffset.x / LayoutConstants.WIDTH);
    if (page === pageInView.get()) return;
    pageInView.set(page);
    scheduleOnRN(followScroll, page);
  });

  const skip = () => {
    endFirstRun();
    navigateToBottomTab(navigation);
  };

  const goOn = () => {
    const next = getNextListIndex(current.current, introPages.length);
    if (next !== null) {
      // Set before the scroll begins, so that the first page reported on the way is already
      // measured against it.
      aim.current = next;
      changePage(next);
      list.current?.scrollTo({ x: next * LayoutConstants.WIDTH, animated: !reduceMotion });
      return;
    }
    if (checkJwtIsExist()) {
      skip();
      return;
    }
    endFirstRun();
    navigation.navigate('Login', { intro: true });
  };

  return (
    <Container>
      <ChangeThemeHeader />
      <Animated.ScrollView
        ref={list}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onTouchStart={() => {
          // A finger on the list ends the pressed slide. With the aim still set, a swipe to any
          // other page would be ignored.
          aim.current = undefined;
        }}
        style={styles.pages}
      >
        {introPages.map((page, position) => (
          <IntroItem key={page.title} page={page} index={position} scrollX={scrollX} isCurrent={position === index} />
        ))}
      </Animated.ScrollView>
      <Paginator count={introPages.length} scrollX={scrollX} />
      <View style={styles.space} />
      <Buttons index={index} firstIntroBtn={goOn} secondIntoBtn={skip} />
    </Container>
  );
};

const styles = StyleSheet.create({ pages: { flex: 1 }, space: { height: 24 } });
