import { DrawerActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { useIsSignedIn } from '@/data/session/owner';
import { StoryHorizontal, useStoriesQuery } from '@/features/stories';
import { LayoutConstants } from '@/ui/layout/constants';
import type { Navigation } from '@/ui/navigation/routes';
import { useSurfaceStatusBar } from '@/ui/navigation/useSurfaceStatusBar';

import { MainTabHeader } from './MainTabHeader';

const { StoryHeaderHeight, StoryHeaderMarginBottom } = LayoutConstants;

export type StoriesTabHeaderRef = { foldStories: () => void };

/** The top bar of a tab with lists. The stories open below it; a list that is scrolled calls `foldStories`. */
export const StoriesTabHeader = ({ ref }: { ref?: Ref<StoriesTabHeaderRef> }) => {
  const navigation = useNavigation<Navigation>();
  const isFocused = useIsFocused();
  const isSignedIn = useIsSignedIn();
  const { storyGroups, isLoading, refetchIfStale } = useStoriesQuery();
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(ref, () => ({ foldStories: () => setIsOpen(false) }), []);
  useSurfaceStatusBar();

  const refresh = useEffectEvent(refetchIfStale);
  useEffect(() => {
    if (isFocused) void refresh();
  }, [isFocused]);

  const room = useAnimatedStyle(() => ({
    height: withTiming(isOpen ? StoryHeaderHeight + StoryHeaderMarginBottom : 0, { duration: 250 }),
  }));

  return (
    <>
      <MainTabHeader
        storyGroups={storyGroups}
        showStoryIcons={!isOpen}
        pressOpenStories={() => setIsOpen(true)}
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
