import { DrawerActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { useProfileData } from '@/features/profile';
import { MainTabHeader } from '@/features/tabHeader';
import { navigate } from '@/ui/navigation/navigation';
import type { Navigation } from '@/ui/navigation/routes';
import { TopTabs } from '@/ui/navigation/TopTabs';
import { useSurfaceStatusBar } from '@/ui/navigation/useSurfaceStatusBar';

import { HotTrends } from '../feeds/components/HotTrends';
import { HubTabBar } from '../feeds/components/HubTabBar';
import { MyTrends } from '../feeds/components/MyTrends';
import { hubTexts } from '../texts';

const HOT_FEED = 'AllTrendView';

/** The community: what everybody talks about, and what those write whom the user follows. */
export const Hub = () => {
  const navigation = useNavigation<Navigation>();
  const { color } = useTheme();
  const { user_id: userId } = useProfileData();
  useSurfaceStatusBar();
  return (
    <View style={[styles.screen, { backgroundColor: color.COLOR_SURFACE_100 }]}>
      <MainTabHeader
        pressSlideMenu={() => navigation.dispatch(DrawerActions.openDrawer())}
        pressLoyalty={() => navigate(userId ? 'CustomerLoyalty' : 'Login')}
      />
      <TopTabs
        tabBar={HubTabBar}
        initialPage={HOT_FEED}
        pages={[
          { name: HOT_FEED, title: hubTexts.hotFeed, render: () => <HotTrends /> },
          {
            name: 'MyTrendView',
            title: hubTexts.myFeed,
            render: (openPage) => <MyTrends onOpenHotFeed={() => openPage(HOT_FEED)} />,
          },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
