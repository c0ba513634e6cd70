import { IdeaList } from '@/features/hub';
import { StoriesTab } from '@/features/tabHeader';
import { TopTabs } from '@/ui/navigation/TopTabs';

import { Blogs } from '../articles/components/Blogs';
import { BreakingNews } from '../breaking/components/BreakingNews';

/** The tab of what there is to read: articles, news and the users' analyses. */
export const Watcher = () => (
  <StoriesTab>
    {(onScroll) => (
      <TopTabs
        initialPage="BreakingNews"
        pages={[
          { name: 'Blogs', title: 'مقالات', render: () => <Blogs onScroll={onScroll} /> },
          { name: 'BreakingNews', title: 'اخبار', render: () => <BreakingNews onScroll={onScroll} /> },
          { name: 'Ideas', title: 'تحلیل‌ها', render: () => <IdeaList onScroll={onScroll} /> },
        ]}
      />
    )}
  </StoriesTab>
);
