import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { useTranlator } from '@/core/language/language';
import { listWords } from '@/core/language/listWords';
import { getPortraitWindow } from '@/core/screen/portraitWindow';
import { useScreenReader } from '@/core/screen/useScreenReader';
import { useIsSignedIn } from '@/data/session/owner';
import { Inert } from '@/platform/Inert';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';

import type { StoryGroup } from '../models';
import { useSeenStoryMutation } from '../queries';
import { getStoryTexts } from '../texts';
import { getCubeTransform } from './cube';
import { openAt, step } from './place';
import { CONTROL_HEIGHT, getControls, HEADER_HEIGHT, StoryGroupPlayer } from './StoryGroupPlayer';
import { StoryInputSheet } from './StoryInputSheet';
import { StorySteps } from './StorySteps';
import { useCube } from './useCube';
import { useStoryTimer } from './useStoryTimer';

const { width } = getPortraitWindow();

type SideProps = { index: number; offset: SharedValue<number>; children: React.ReactNode };

const Side = ({ index, offset, children }: SideProps) => {
  const turn = useAnimatedStyle(() => {
    const place = offset.get() - index;
    return { opacity: Math.abs(place) < 1 ? 1 : 0, transform: getCubeTransform(place, width) };
  });
  return <Animated.View style={[StyleSheet.absoluteFill, turn]}>{children}</Animated.View>;
};

/** Stories are known within their group. */
const getKey = (group?: StoryGroup, story?: StoryGroup['stories'][number]) => `${group?.id}/${story?.id}`;

type Props = { storyGroups: StoryGroup[]; initialIndex: number };

/** The story groups as the sides of a cube. */
export const StoryPageControl = ({ storyGroups, initialIndex }: Props) => {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const requireSignIn = useRequireSignIn();
  const isSignedIn = useIsSignedIn();
  const hasScreenReader = useScreenReader();
  const { language } = useTranlator();
  const { mutate: markSeen } = useSeenStoryMutation();
  // what is seen meanwhile changes the list, not the order in which it is played
  const [groups] = useState(storyGroups);
  const [place, setPlace] = useState(() => openAt(groups, initialIndex));
  const [visited, setVisited] = useState([initialIndex]);
  const [loaded, setLoaded] = useState<string[]>([]);
  const [isCommenting, setIsCommenting] = useState(false);

  const group = groups[place.group];
  const storyIndex = place.stories[place.group] ?? 0;
  const story = group?.stories[storyIndex];
  const storyKey = getKey(group, story);
  if (!visited.includes(place.group)) setVisited([...visited, place.group]);

  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const go = (by: 1 | -1) => {
    const next = step(groups, place, by);
    if (next) setPlace(next);
    else close();
  };

  const cube = useCube({
    width,
    count: groups.length,
    active: place.group,
    onTurn: (next) => setPlace((former) => ({ ...former, group: next })),
    onStep: go,
  });
  // a picture without an address never reports its end
  const isLoaded = loaded.includes(storyKey) || !story?.image_url;
  // who listens goes on when they have heard it all
  const isPaused = cube.isHeld || isCommenting || !isFocused || hasScreenReader;
  const progress = useStoryTimer({ storyKey, isRunning: isLoaded && !isPaused, onEnd: () => go(1) });

  const tellSeen = useEffectEvent((shownKey: string) => {
    if (isSignedIn && story && shownKey === storyKey) markSeen({ storyId: story.id });
  });
  useEffect(() => {
    if (isLoaded) tellSeen(storyKey);
  }, [isLoaded, storyKey]);

  const following = [step(groups, place, 1), groups[place.group + 1] && { ...place, group: place.group + 1 }]
    .map((next) => next && groups[next.group]?.stories[next.stories[next.group] ?? 0]?.image_url)
    .filter(Boolean)
    .join('\n');
  useEffect(() => {
    // without them the pictures load when they are shown
    if (following) Image.prefetch(following.split('\n')).catch(() => {});
  }, [following]);

  const comment = () => {
    if (requireSignIn()) setIsCommenting(true);
  };
  const controls = getControls(story, isSignedIn);
  const bottom = (Number(controls.comment) + Number(controls.link)) * CONTROL_HEIGHT;

  return (
    <View style={styles.full}>
      {groups.map(
        (side, index) =>
          (visited.includes(index) || Math.abs(index - place.group) === 1) && (
            <Side key={side.id} index={index} offset={cube.offset}>
              <Inert when={index !== place.group}>
                <StoryGroupPlayer
                  group={side}
                  current={place.stories[index] ?? 0}
                  progress={progress}
                  canComment={isSignedIn}
                  isActive={index === place.group}
                  onLoadEnd={(shown) => setLoaded((former) => [...former, getKey(side, shown)])}
                  onClose={close}
                  onComment={comment}
                />
              </Inert>
            </Side>
          ),
      )}
      {hasScreenReader ? (
        <StorySteps
          place={listWords(
            [group?.title, getStoryTexts(language).place(storyIndex + 1, group?.stories.length ?? 0)],
            language,
          )}
          onStep={go}
          onClose={close}
          style={[styles.touch, { bottom }]}
        />
      ) : (
        <GestureDetector gesture={cube.gesture}>
          <View style={[styles.touch, { bottom }]} />
        </GestureDetector>
      )}
      <StoryInputSheet story={story} isVisible={isCommenting} onClose={() => setIsCommenting(false)} />
    </View>
  );
};

const styles = StyleSheet.create({
  full: { flex: 1, overflow: 'hidden' },
  touch: { position: 'absolute', top: HEADER_HEIGHT, left: 0, right: 0 },
});
