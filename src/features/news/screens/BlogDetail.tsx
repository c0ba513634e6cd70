import { type RouteProp, useRoute } from '@react-navigation/native';

import type { Routes } from '@/ui/navigation/routes';

import { Byline } from '../articles/components/Byline';
import { useArticleDetailQuery } from '../articles/queries';
import { ReadingPage } from '../components/ReadingPage';
import { ReadingTitle } from '../components/ReadingTitle';

/** One article. */
export const BlogDetail = () => {
  const { item } = useRoute<RouteProp<Routes, 'BlogDetail'>>().params;
  const { data: article, isFetching, error, refetch } = useArticleDetailQuery(item.id);
  return (
    <ReadingPage
      title="جزئیات مقاله"
      shareLink={item.shareLink || article?.link}
      text={article}
      isFetching={isFetching}
      failure={error}
      retry={() => void refetch()}
      header={
        <>
          {article && <Byline article={article} />}
          <ReadingTitle>{article?.title}</ReadingTitle>
        </>
      }
    />
  );
};
