import { useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ReactNode, useEffect, useState } from 'react';

import { useStatusBarLook } from '@/core/screen/statusBar';
import { useTheme } from '@/core/theme/theme';
import { PageLayer, pagePresentation } from '@/platform/PageLayer';
import { SkeletonGroup } from '@/ui/loading/Skeleton';
import type { Navigation, Routes } from '@/ui/navigation/routes';
import {
  finishNavigationTransition,
  forgetGonePages,
  resetNavigationTransitions,
  startNavigationTransition,
} from '@/ui/navigation/transitions';
import { PageBoundary } from '@/ui/states/PageBoundary';

import { OwnedPage, VisitorProvider } from './OwnedPage';
import { pageRouter } from './pageRouter';
import { screens } from './screens';
import { getFirstPage } from './start/leaveSplash';
import { Splash } from './start/Splash';
import { MainDrawer } from './tabs/MainDrawer';

const Stack = createNativeStackNavigator<Routes>();

const pages = Object.entries(screens) as [keyof Routes, NonNullable<(typeof screens)[keyof Routes]>][];

type PageProps = { children: ReactNode; route: { key: string; name: string; params?: object }; navigation: Navigation };

const Page = ({ children, route, navigation }: PageProps) => {
  const isCovered = !useIsFocused();
  return (
    <SkeletonGroup paused={isCovered}>
      <PageLayer isCovered={isCovered}>
        <PageBoundary name={route.name} onBack={navigation.canGoBack() ? navigation.goBack : undefined}>
          <OwnedPage route={route} navigation={navigation} isCovered={isCovered}>
            {children}
          </OwnedPage>
        </PageBoundary>
      </PageLayer>
    </SkeletonGroup>
  );
};
const renderPage = (props: PageProps) => <Page {...props} />;

const noTarget = 'main-stack';

export const MainStack = () => {
  const { color } = useTheme();
  const { barStyle } = useStatusBarLook();
  const [firstPage] = useState(getFirstPage);
  useEffect(() => resetNavigationTransitions, []);
  return (
    <VisitorProvider>
      <Stack.Navigator
        initialRouteName={firstPage}
        UNSTABLE_router={pageRouter}
        screenLayout={renderPage}
        screenOptions={{
          headerShown: false,
          presentation: pagePresentation,
          // on iPhones the stack decides, whatever CustomStatusBar asks for
          statusBarStyle: barStyle === 'light-content' ? 'light' : 'dark',
          contentStyle: { backgroundColor: color.COLOR_SURFACE_100 },
        }}
        screenListeners={{
          transitionStart: ({ target }) => startNavigationTransition(target ?? noTarget),
          transitionEnd: ({ target }) => finishNavigationTransition(target ?? noTarget),
          // a back swipe that is let go has no end event
          gestureCancel: resetNavigationTransitions,
          state: ({ data }) => forgetGonePages(data.state.routes),
        }}
      >
        <Stack.Screen name="Splash" component={Splash} options={{ orientation: 'portrait' }} />
        <Stack.Screen
          name="BottomTabs"
          component={MainDrawer}
          options={{ orientation: 'portrait', animation: 'fade' }}
        />
        {pages.map(([name, { component, turns }]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            options={{ orientation: turns ? 'default' : 'portrait' }}
          />
        ))}
      </Stack.Navigator>
    </VisitorProvider>
  );
};
