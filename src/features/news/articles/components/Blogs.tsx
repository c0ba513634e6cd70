import { useTranlator } from '@/core/language/language';
import { BlogListSkeleton } from '@/ui/loading/BlogListSkeleton';

import { Feed, type FeedScroll } from '../../components/Feed';
import { FeedHeading } from '../../components/FeedHeading';
import { useArticlesQuery } from '../queries';
import { NewsItem, useOpenArticle } from './NewsItem';

/** All articles, newest first. */
export const Blogs = ({ onScroll }: { onScroll?: FeedScroll }) => {
  const { value } = useTranlator();
  const query = useArticlesQuery();
  return (
    <Feed
      query={query}
      heading={(query.isPending || query.rows.length > 0) && <FeedHeading title={value.all_blogs} />}
      renderRow={(row) => <NewsItem item={row} />}
      placeholder={<BlogListSkeleton isArticle />}
      openPinned={useOpenArticle()}
      onScroll={onScroll}
    />
  );
};
