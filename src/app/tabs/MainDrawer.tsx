import { createDrawerNavigator, type DrawerContentComponentProps } from '@react-navigation/drawer';

import { CustomSlideMenu } from '@/features/account';

import { BottomTabs } from './BottomTabs';

const Drawer = createDrawerNavigator<{ TabsInner: undefined }>();

const renderMenu = (props: DrawerContentComponentProps) => <CustomSlideMenu {...props} />;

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
    }}
  >
    <Drawer.Screen name="TabsInner" component={BottomTabs} />
  </Drawer.Navigator>
);
