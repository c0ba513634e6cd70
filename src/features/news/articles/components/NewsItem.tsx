import { useNavigation } from '@react-navigation/native';

import type { Navigation } from '@/ui/navigation/routes';

import { ContentRow } from '../../components/ContentRow';
import type { ArticleRow } from '../models';
import { BlogToolbar } from './BlogToolbar';

export const useOpenArticle = () => {
  const navigation = useNavigation<Navigation>();
  return (item: { id: string | number }) => navigation.navigate('BlogDetail', { item });
};

/** The row of an article. */
export const NewsItem = ({ item }: { item: ArticleRow }) => {
  const openArticle = useOpenArticle();
  const { id } = item;
  return (
    <ContentRow row={item} onPress={id === undefined ? undefined : () => openArticle({ ...item, id })}>
      {!item.ad && <BlogToolbar item={item} />}
    </ContentRow>
  );
};
