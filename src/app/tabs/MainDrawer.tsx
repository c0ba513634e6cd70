/*
 * Puts the tab host into a drawer whose content is the settings menu. Swiping is off, so the
 * drawer has to be opened by a navigation action, and while it is open the tabs behind it are
 * inert.
 */
import { createDrawerNavigator, type DrawerContentComponentProps, useDrawerStatus } from '@react-navigation/drawer';

import { useTranlator } from '@/core/language/language';
import { CustomSlideMenu } from '@/features/settings';
import { Inert } from '@/platform/Inert';

import { BottomTabs } from './BottomTabs';

const Drawer = createDrawerNavigator<{ TabsInner: undefined }>();

const renderMenu = (props: DrawerContentComponentProps) => <CustomSlideMenu {...props} />;

/**
 * useDrawerStatus works only inside a drawer, so it is read in this screen component and not in
 * MainDrawer, which renders the navigator itself.
 */
const Tabs = () => (
  <Inert when={useDrawerStatus() === 'open'}>
    <BottomTabs />
  </Inert>
);

/** The tabs with the settings menu beside them. */
export const MainDrawer = () => (
  <Drawer.Navigator
    drawerContent={renderMenu}
    screenOptions={{
      headerShown: false,
      drawerPosition: 'right',
      drawerType: 'front',
      drawerStyle: { width: '75%', backgroundColor: 'transparent' },
      swipeEnabled: false,
      overlayAccessibilityLabel: useTranlator().value.close,
    }}
  >
    <Drawer.Screen name="TabsInner" component={Tabs} />
  </Drawer.Navigator>
);
