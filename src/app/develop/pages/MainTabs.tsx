/*
 * Builds a working tab navigator with the app's tab bar and a fixed banner. Each tab renders the
 * same content: the header, the stories and chips that choose which tabs exist. Choosing a chip
 * changes the page's state, which gives the navigator another list of screens and so redraws the
 * bar.
 */
import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { readStickyBanner } from '@/features/promotion';
import { StoryHorizontal } from '@/features/stories';
import { MainTabHeader } from '@/features/tabHeader';
import { FilterChip } from '@/ui/controls/FilterChip';

import { CustomTabBar } from '../../tabs/CustomTabBar';

const Tab = createBottomTabNavigator();

/**
 * The entries become route names, which the tab bar receives in its props. 'Home' is in each set,
 * so one tab survives every change.
 */
const sets = {
  one: ['Home'],
  two: ['Home', 'Calculator'],
  five: ['Home', 'Portfolio', 'Search', 'Watcher', 'Hub'],
  'five in English': ['Home', 'Portfolio', 'Search', 'PriceAlarms', 'Calculator'],
};

/**
 * The raw fields go through the reader, so the bar receives a banner in the form that the reader
 * gives.
 */
const promotion = readStickyBanner({
  title: 'خرید طلای آب‌شده بدون کارمزد، تا پایان هفته',
  button_text: 'شروع',
  bg_color: '#FFF4D6',
  banner_destination: 'https://example.com',
});

/**
 * Kept outside the page so that the function stays the same between renders.
 */
const renderTabBar = (props: BottomTabBarProps) => <CustomTabBar {...props} banner={promotion} />;

/** What the main tabs share: header, stories and tab bar. */
export const Page = () => {
  const { color } = useTheme();
  const [set, setSet] = useState<keyof typeof sets>('five');
  const [showsStories, setShowsStories] = useState(false);

  // Passed as a render callback, not as a component, so that it sees the current set and stories
  // state without remounting the tab. Opening the stories hides the story icons of the header, and
  // they stay hidden until the page is mounted again.
  const renderTab = () => (
    <>
      <MainTabHeader showStoryIcons={!showsStories} pressOpenStories={() => setShowsStories(true)} />
      <View style={styles.stories}>
        <StoryHorizontal />
      </View>
      <ScrollView contentContainerStyle={styles.choices}>
        {(Object.keys(sets) as (keyof typeof sets)[]).map((name) => (
          <FilterChip key={name} label={name} selected={name === set} onPress={() => setSet(name)} />
        ))}
      </ScrollView>
    </>
  );

  return (
    <Tab.Navigator
      tabBar={renderTabBar}
      screenOptions={{ headerShown: false, sceneStyle: { backgroundColor: color.COLOR_SURFACE_100 } }}
    >
      {sets[set].map((name) => (
        <Tab.Screen key={name} name={name}>
          {renderTab}
        </Tab.Screen>
      ))}
    </Tab.Navigator>
  );
};

/**
 * The large bottom padding adds scroll length to a short list of chips.
 */
const styles = StyleSheet.create({
  stories: { paddingVertical: 8 },
  choices: { gap: 10, padding: 20, paddingBottom: 400 },
});
