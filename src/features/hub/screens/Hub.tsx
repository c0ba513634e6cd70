import { StoriesTab } from '@/features/tabHeader';
import { TopTabs } from '@/ui/navigation/TopTabs';

import { HotTrends } from '../feeds/components/HotTrends';
import { HubTabBar } from '../feeds/components/HubTabBar';
import { MyTrends } from '../feeds/components/MyTrends';
import { hubTexts } from '../texts';

const HOT_FEED = 'AllTrendView';

/** The community: what everybody talks about, and what those write whom the user follows. */
export const Hub = () => (
  <StoriesTab>
    {(onScroll) => (
      <TopTabs
        tabBar={HubTabBar}
        initialPage={HOT_FEED}
        pages={[
          { name: HOT_FEED, title: hubTexts.hotFeed, render: () => <HotTrends onScroll={onScroll} /> },
          {
            name: 'MyTrendView',
            title: hubTexts.myFeed,
            render: (openPage) => <MyTrends onScroll={onScroll} onOpenHotFeed={() => openPage(HOT_FEED)} />,
          },
        ]}
      />
    )}
  </StoriesTab>
);
