/*
 * Hosts the tabs of the current language and remembers, outside the component, which one was
 * focused last. The language yields the tab list, and the list yields the screens and the initial
 * route. A focus event writes the route name back to the module variable, so the next mount of the
 * navigator can start from it.
 */
import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ReactNode, useEffect } from 'react';

import { useTranlator } from '@/core/language/language';
import { useStickyBannerQuery } from '@/features/promotion';
import { LayoutConstants } from '@/ui/layout/constants';
import { Container } from '@/ui/layout/Container';
import type { TabRoutes } from '@/ui/navigation/routes';
import { runAfterNavigationTransitions } from '@/ui/navigation/transitions';
import { PageBoundary } from '@/ui/states/PageBoundary';

import { address } from '../develop/address';
import { usePushMessages } from '../push/usePushMessages';
import { CustomTabBar } from './CustomTabBar';
import { getTabs } from './tabTable';

const Tab = createBottomTabNavigator<TabRoutes>();

const TabBar = (props: BottomTabBarProps) => {
  // The banner is queried in the bar rather than in the host, so new banner data renders the bar
  // again and not the whole navigator.
  const { data: banner } = useStickyBannerQuery();
  return <CustomTabBar {...props} banner={banner} />;
};

/**
 * TabBar is rendered as an element, not called, because it uses a hook and needs a component of
 * its own.
 */
const renderTabBar = (props: BottomTabBarProps) => <TabBar {...props} />;

const renderTab = ({ children, route }: { children: ReactNode; route: { name: string } }) => (
  <PageBoundary name={route.name}>{children}</PageBoundary>
);

/** The tab in front: it stays when the tabs begin anew. */
let frontTab: keyof TabRoutes | undefined;

/** The tab host. */
export const BottomTabs = () => {
  const { language } = useTranlator();
  const tabs = getTabs(language);
  usePushMessages();
  // Scheduled once per mount; the returned cancel is the cleanup, so a host that unmounts before
  // the transitions end no longer opens the route.
  useEffect(() => runAfterNavigationTransitions(address.openRoute).cancel, []);
  return (
    <Container>
      <Tab.Navigator
        backBehavior="none"
        // each language has tabs of its own
        initialRouteName={tabs.find(({ name }) => name === frontTab)?.name}
        tabBar={renderTabBar}
        screenLayout={renderTab}
        screenListeners={({ route }) => ({
          focus: () => {
            // A plain variable is enough, since a change has nothing to redraw. If Watcher was in
            // front and the new language lacks it, the lookup gives undefined and the navigator
            // starts with its first tab.
            frontTab = route.name;
          },
        })}
        screenOptions={{
          headerShown: false,
          tabBarStyle: {
            position: 'absolute',
            height: LayoutConstants.tabbarHeight,
            backgroundColor: 'transparent',
            borderTopWidth: 0,
          },
        }}
      >
        {tabs.map(({ name, component }) => (
          <Tab.Screen key={name} name={name} component={component} />
        ))}
      </Tab.Navigator>
    </Container>
  );
};
