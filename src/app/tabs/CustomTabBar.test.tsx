/*
 * Renders the bar in a real tab navigator, presses its tabs and reads the outcome from the
 * accessibility state. Search prevents its own tabPress while Home and Hub let it through. A
 * listener on the navigator counts the presses, prevented or not.
 */
import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { LanguageProvider } from '@/core/language/language';
import { TextProvider } from '@/core/screen/textSize';
import { ThemeProvider } from '@/core/theme/theme';

import { CustomTabBar } from './CustomTabBar';

const Tab = createBottomTabNavigator();
const Empty = () => null;
const renderTabBar = (props: BottomTabBarProps) => <CustomTabBar {...props} />;
/**
 * getByRole throws when no tab or more than one matches, so each call also checks that exactly one
 * tab is selected.
 */
const selected = () => screen.getByRole('tab', { selected: true }).props.accessibilityLabel;

test('a press selects a tab, unless its screen prevents it', async () => {
  const pressed = jest.fn();
  await render(
    <LanguageProvider>
      <ThemeProvider>
        <TextProvider>
          <GestureHandlerRootView>
            <NavigationContainer>
              <Tab.Navigator tabBar={renderTabBar} screenListeners={{ tabPress: pressed }}>
                <Tab.Screen name="Home" component={Empty} />
                <Tab.Screen name="Hub" component={Empty} />
                <Tab.Screen
                  name="Search"
                  component={Empty}
                  listeners={{ tabPress: (event) => event.preventDefault() }}
                />
              </Tab.Navigator>
            </NavigationContainer>
          </GestureHandlerRootView>
        </TextProvider>
      </ThemeProvider>
    </LanguageProvider>,
  );
  // The test sets no language and the labels come out in Persian; Home, the first route, starts
  // focused.
  expect(selected()).toBe('بازار');

  await fireEvent.press(screen.getByText('هاب'));
  expect(selected()).toBe('هاب');
  // selectTab sees the prevented event and returns before it dispatches, so Hub stays selected.
  await fireEvent.press(screen.getByText('جستجو'));
  expect(selected()).toBe('هاب');
  // the focused tab is told too: its list goes back to the top
  await fireEvent.press(screen.getByText('هاب'));
  // Hub, Search and Hub again make three: neither the prevented press nor the one on the focused
  // tab is left out.
  expect(pressed).toHaveBeenCalledTimes(3);
});
