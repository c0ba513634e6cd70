import type { MaterialTopTabNavigationProp } from '@react-navigation/material-top-tabs';
import { NavigationContainer, type ParamListBase, useNavigation } from '@react-navigation/native';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useEffect } from 'react';
import type * as React from 'react';
import { Text } from 'react-native';

import { LanguageProvider } from '@/core/language/language';
import { ThemeProvider } from '@/core/theme/theme';

import { TopTabs } from './TopTabs';

// the phones' pager can be moved only on a phone
jest.mock('react-native-pager-view', () => {
  const { Component } = jest.requireActual<typeof React>('react');
  class Pager extends Component<{ children: React.ReactNode }> {
    setPage = () => {};
    setPageWithoutAnimation = () => {};
    override render = () => this.props.children;
  }
  return { __esModule: true, default: Pager };
});

const wrapper = ({ children }: { children: React.ReactNode }) => (
  <LanguageProvider>
    <ThemeProvider>
      <NavigationContainer>{children}</NavigationContainer>
    </ThemeProvider>
  </LanguageProvider>
);

const KeepsPresses = () => {
  const navigation = useNavigation<MaterialTopTabNavigationProp<ParamListBase>>();
  useEffect(() => navigation.addListener('tabPress', (event) => event.preventDefault()), [navigation]);
  return <Text>the chat</Text>;
};

const pages = [
  { name: 'News', title: 'اخبار', render: () => <Text>the news</Text> },
  { name: 'Chat', title: 'گفت‌وگو', render: () => <KeepsPresses /> },
  { name: 'Details', title: 'جزئیات', render: () => <Text>the details</Text> },
];

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
const isSelected = (name: string) => screen.queryByRole('button', { name, selected: true }) !== null;

test('a press builds and opens the page of its tab, unless a page keeps the press for itself', async () => {
  await render(<TopTabs pages={pages} initialPage="Details" />, { wrapper });
  const [frame] = screen.container.queryAll(({ props }) => 'onLayout' in props);
  await fireEvent(frame!, 'layout', { nativeEvent: { layout: { width: 390, height: 700 } } });
  expect(isSelected('جزئیات')).toBe(true);
  expect(screen.queryByText('the chat')).toBeNull();
  await press('گفت‌وگو');
  expect(screen.getByText('the chat')).toBeTruthy();
  await press('اخبار');
  await press('گفت‌وگو');
  expect(isSelected('اخبار')).toBe(true);
});
