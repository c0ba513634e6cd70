/*
 * Puts the bar into a real navigator and reads the selection from the accessibility state of its
 * buttons. A press must change the selection, unless a `tabPress` listener prevents the default
 * action.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { render, screen, userEvent } from '@testing-library/react-native';
import type * as React from 'react';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';

import { TopTab } from './DetailTopTabBar';

// the phones' pager can be moved only on a phone
jest.mock('react-native-pager-view', () => {
  // Jest lifts this factory above the imports, so React has to be required inside it.
  const { Component } = jest.requireActual<typeof React>('react');
  // A class, so that a ref to the pager finds the two methods for moving it. They do nothing, and
  // the pages are drawn as plain children.
  class Pager extends Component<{ children: React.ReactNode }> {
    setPage = () => {};
    setPageWithoutAnimation = () => {};
    override render = () => this.props.children;
  }
  return { __esModule: true, default: Pager };
});

const Top = createMaterialTopTabNavigator();

const wrapper = ({ children }: { children: React.ReactNode }) => (
  <LanguageProvider>
    <ThemeProvider>
      <NavigationContainer>{children}</NavigationContainer>
    </ThemeProvider>
  </LanguageProvider>
);

const Blank = () => null;

/**
 * Returns false instead of throwing when the tab is missing or not selected.
 */
const isSelected = (name: string) => screen.queryByRole('button', { name, selected: true }) !== null;

test('a press opens the page of its tab unless a listener prevents it', async () => {
  await render(
    <Top.Navigator initialRouteName="Details" tabBar={TopTab}>
      <Top.Screen name="News" options={{ title: 'اخبار' }} component={Blank} />
      <Top.Screen
        name="Chat"
        options={{ title: 'گفت‌وگو' }}
        component={Blank}
        listeners={{ tabPress: (event) => event.preventDefault() }}
      />
      <Top.Screen name="Details" options={{ title: 'جزئیات' }} component={Blank} />
    </Top.Navigator>,
    { wrapper },
  );
  // The last tab is in view first, so selecting another one is a visible change.
  expect(isSelected('جزئیات')).toBe(true);
  await userEvent.press(screen.getByRole('button', { name: 'گفت‌وگو' }));
  // The listener of the pressed tab held the change back.
  expect(isSelected('جزئیات')).toBe(true);
  await userEvent.press(screen.getByRole('button', { name: 'اخبار' }));
  expect(isSelected('اخبار')).toBe(true);
});
