import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { IdeaList } from '@/features/hub';
import { StoriesTabHeader, type StoriesTabHeaderRef } from '@/features/tabHeader';
import { TopTabs } from '@/ui/navigation/TopTabs';

import { Blogs } from '../articles/components/Blogs';
import { BreakingNews } from '../breaking/components/BreakingNews';
import type { FeedScroll } from '../components/Feed';

/** The tab of what there is to read: articles, news and the users' analyses. */
export const Watcher = () => {
  const { color } = useTheme();
  const header = useRef<StoriesTabHeaderRef>(null);
  const foldStories: FeedScroll = ({ nativeEvent }) => {
    if (nativeEvent.contentOffset.y >= 0) header.current?.foldStories();
  };
  return (
    <View style={[styles.screen, { backgroundColor: color.COLOR_SURFACE_100 }]}>
      <StoriesTabHeader ref={header} />
      <TopTabs
        initialPage="BreakingNews"
        pages={[
          { name: 'Blogs', title: 'مقالات', render: () => <Blogs onScroll={foldStories} /> },
          { name: 'BreakingNews', title: 'اخبار', render: () => <BreakingNews onScroll={foldStories} /> },
          { name: 'Ideas', title: 'تحلیل‌ها', render: () => <IdeaList onScroll={foldStories} /> },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
