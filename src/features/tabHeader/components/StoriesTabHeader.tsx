/*
 * Puts the main bar above a strip of stories whose height follows `isOpen`, which the parent owns.
 * Opening goes up through `onOpen` and comes back as a prop, upon which the stories button leaves
 * the bar and the strip grows. Both parts get the same groups from one query, which is asked to
 * refresh whenever the tab gains focus.
 */
import { DrawerActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { useIsSignedIn } from '@/data/session/owner';
import { StoryHorizontal, useStoriesQuery } from '@/features/stories';
import { LayoutConstants } from '@/ui/layout/constants';
import type { Navigation } from '@/ui/navigation/routes';
import { useSurfaceStatusBar } from '@/ui/navigation/useSurfaceStatusBar';

import { MainTabHeader } from './MainTabHeader';

const { StoryHeaderHeight, StoryHeaderMarginBottom } = LayoutConstants;

type Props = { isOpen: boolean; onOpen: () => void };

/** The top bar of a tab with lists. The stories open below it. */
export const StoriesTabHeader = ({ isOpen, onOpen }: Props) => {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const isSignedIn = useIsSignedIn();
  const { storyGroups, isLoading, refetchIfStale } = useStoriesQuery();
  useSurfaceStatusBar();

  // An effect event calls the latest `refetchIfStale` without being a dependency, so a new
  // function identity on a later render does not start another refresh.
  const refresh = useEffectEvent(refetchIfStale);
  useEffect(() => {
    if (isFocused) void refresh();
  }, [isFocused]);

  // On closing, the stories are unmounted at once while the empty strip still takes 250 ms to
  // shrink.
  const room = useAnimatedStyle(() => ({
    height: withTiming(isOpen ? StoryHeaderHeight + StoryHeaderMarginBottom : 0, { duration: 250 }),
  }));

  return (
    <>
      <MainTabHeader
        storyGroups={storyGroups}
        showStoryIcons={!isOpen}
        pressOpenStories={onOpen}
        pressSlideMenu={() => navigation.dispatch(DrawerActions.openDrawer())}
        pressLoyalty={() => navigation.navigate(isSignedIn ? 'CustomerLoyalty' : 'Login')}
      />
      <Animated.View style={[styles.stories, room]}>
        {isOpen && <StoryHorizontal navigation={navigation} storyGroups={storyGroups} isLoading={isLoading} />}
      </Animated.View>
    </>
  );
};

const styles = StyleSheet.create({ stories: { justifyContent: 'flex-end', overflow: 'hidden' } });
