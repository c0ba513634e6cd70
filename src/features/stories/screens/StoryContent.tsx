import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useDarkPage } from '@/core/screen/navigationButtons';
import { useStatusBar } from '@/core/screen/statusBar';
import { useTheme } from '@/core/theme/theme';
import { HeaderBack } from '@/ui/headers/HeaderBack';
import { Container } from '@/ui/layout/Container';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import type { Routes } from '@/ui/navigation/routes';
import { Empty } from '@/ui/states/Empty';

import { useStoriesQuery } from '../queries';
import { getStoryTexts } from '../texts';
import { StoryPageControl } from '../viewer/StoryPageControl';

/** The stories over the whole screen, from the group that was pressed. */
export const StoryContent = () => {
  const navigation = useNavigation();
  const { id } = useRoute<RouteProp<Routes, 'StoryContent'>>().params;
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const { setStatusBar } = useStatusBar();
  const { storyGroups, isFetching, isError, refetch } = useStoriesQuery();
  const [hasAskedAgain, setHasAskedAgain] = useState(false);
  const backgroundColor = color.SPLASH_BACKGROUND_COLOR;

  const groups = storyGroups.filter(({ stories }) => stories.length > 0);
  const index = groups.findIndex((group) => String(group.id) === String(id));
  // a message may tell of a group that is newer than the list
  const needsNewList = index < 0 && !hasAskedAgain && !isFetching;
  const isMissing = index < 0 && hasAskedAgain && !isFetching;

  useDarkPage(useIsFocused() && !isMissing);
  useEffect(() => setStatusBar({ backgroundColor, barStyle: 'light-content' }), [setStatusBar, backgroundColor]);
  useEffect(() => {
    if (!needsNewList) return;
    void refetch().finally(() => setHasAskedAgain(true));
  }, [needsNewList, refetch]);

  if (index >= 0) {
    return (
      <Container backgroundColor={backgroundColor}>
        <StoryPageControl storyGroups={groups} initialIndex={index} />
      </Container>
    );
  }
  if (isMissing) {
    return (
      <Container>
        <HeaderBack navigation={navigation} />
        {isError ? (
          <Empty showIcon description={value.server_error} tryAgain={() => void refetch()} />
        ) : (
          <Empty showIcon description={getStoryTexts(language).ended} />
        )}
      </Container>
    );
  }
  return (
    <Container backgroundColor={backgroundColor}>
      <View style={styles.centre}>
        <LogoLoader size={20} color={color.COLOR_TEXT_ON} />
      </View>
    </Container>
  );
};

const styles = StyleSheet.create({ centre: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
