import { createMaterialTopTabNavigator, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';

import { useTheme } from '@/core/theme/theme';

import { TopTab } from './DetailTopTabBar';

const Top = createMaterialTopTabNavigator();

export type TopTabPage = {
  name: string;
  /** Empty while it is not known: a skeleton stands in its place. */
  title: string;
  render: () => ReactNode;
};

type Props = {
  /** From left to right. */
  pages: TopTabPage[];
  /** The name of the page that opens first. */
  initialPage: string;
  tabBar?: (props: MaterialTopTabBarProps) => ReactNode;
};

/**
 * Pages side by side under a bar of tabs. Each is built when it is first opened, and stays; the back button leaves the
 * screen. Inside a page `useIsFocused` tells whether it is in view, and `useScrollToTop` answers a press on its own tab.
 */
export const TopTabs = ({ pages, initialPage, tabBar = TopTab }: Props) => {
  const { color } = useTheme();
  return (
    <Top.Navigator
      initialRouteName={initialPage}
      backBehavior="none"
      tabBar={tabBar}
      screenOptions={{ lazy: true, sceneStyle: { backgroundColor: color.COLOR_SURFACE_100 } }}
    >
      {pages.map(({ name, title, render }) => (
        <Top.Screen key={name} name={name} options={{ title }}>
          {render}
        </Top.Screen>
      ))}
    </Top.Navigator>
  );
};
