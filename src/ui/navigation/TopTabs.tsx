import { createMaterialTopTabNavigator, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';

import { useTheme } from '@/core/theme/theme';
import { clipped } from '@/platform/clipped';

import { TopTab, type TopTabBarProps } from './DetailTopTabBar';

const Top = createMaterialTopTabNavigator();

type TopTabPage = {
  name: string;
  /** Empty while it is not known. */
  title: string;
  render: (openPage: (name: string) => void) => ReactNode;
};

const readTabs = ({ state, descriptors, navigation }: MaterialTopTabBarProps): TopTabBarProps['tabs'] =>
  state.routes.map(({ key, name }, index) => ({
    key,
    title: descriptors[key]?.options.title ?? '',
    isSelected: index === state.index,
    onPress: () => {
      const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
      if (index !== state.index && !event.defaultPrevented) navigation.navigate(name, undefined, { merge: true });
    },
  }));

type Props = {
  /** From left to right. */
  pages: TopTabPage[];
  /** The name of the page that opens first. */
  initialPage: string;
  tabBar?: ComponentType<TopTabBarProps>;
};

/**
 * Pages side by side under a bar of tabs. Each is built when it is first opened, and stays; the back button leaves the
 * screen. Inside a page `useIsFocused` tells whether it is in view, and `useScrollToTop` answers a press on its own tab.
 */
export const TopTabs = ({ pages, initialPage, tabBar: Bar = TopTab }: Props) => {
  const { color } = useTheme();
  return (
    <Top.Navigator
      initialRouteName={initialPage}
      backBehavior="none"
      style={clipped}
      tabBar={(props) => <Bar tabs={readTabs(props)} />}
      screenOptions={{ lazy: true, sceneStyle: { backgroundColor: color.COLOR_SURFACE_100 } }}
    >
      {pages.map(({ name, title, render }) => (
        <Top.Screen key={name} name={name} options={{ title }}>
          {({ navigation }: { navigation: NavigationProp<ParamListBase> }) => render(navigation.navigate)}
        </Top.Screen>
      ))}
    </Top.Navigator>
  );
};
