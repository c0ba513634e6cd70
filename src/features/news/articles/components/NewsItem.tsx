import { navigate } from '@/ui/navigation/navigation';

import { ContentRow } from '../../components/ContentRow';
import type { ArticleRow } from '../models';
import { BlogToolbar } from './BlogToolbar';

export const openArticle = (item: { id: string | number }) => navigate('BlogDetail', { item });

/** The row of an article. */
export const NewsItem = ({ item }: { item: ArticleRow }) => {
  const { id } = item;
  return (
    <ContentRow row={item} onPress={id === undefined ? undefined : () => openArticle({ ...item, id })}>
      {!item.ad && <BlogToolbar item={item} />}
    </ContentRow>
  );
};
