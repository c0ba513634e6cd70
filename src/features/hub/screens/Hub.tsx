import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { StoriesTabHeader, type StoriesTabHeaderRef } from '@/features/tabHeader';
import { TopTabs } from '@/ui/navigation/TopTabs';

import { HotTrends } from '../feeds/components/HotTrends';
import { HubTabBar } from '../feeds/components/HubTabBar';
import { MyTrends } from '../feeds/components/MyTrends';
import type { FeedProps } from '../feeds/components/TrendPages';
import { hubTexts } from '../texts';

const HOT_FEED = 'AllTrendView';

/** The community: what everybody talks about, and what those write whom the user follows. */
export const Hub = () => {
  const { color } = useTheme();
  const header = useRef<StoriesTabHeaderRef>(null);
  const foldStories: FeedProps['onScroll'] = ({ nativeEvent }) => {
    if (nativeEvent.contentOffset.y >= 0) header.current?.foldStories();
  };
  return (
    <View style={[styles.screen, { backgroundColor: color.COLOR_SURFACE_100 }]}>
      <StoriesTabHeader ref={header} />
      <TopTabs
        tabBar={HubTabBar}
        initialPage={HOT_FEED}
        pages={[
          { name: HOT_FEED, title: hubTexts.hotFeed, render: () => <HotTrends onScroll={foldStories} /> },
          {
            name: 'MyTrendView',
            title: hubTexts.myFeed,
            render: (openPage) => <MyTrends onScroll={foldStories} onOpenHotFeed={() => openPage(HOT_FEED)} />,
          },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
