import { useNavigation } from '@react-navigation/native';

import type { Navigation } from '@/ui/navigation/routes';

import { ContentRow } from '../../components/ContentRow';
import type { News, NewsRow } from '../models';
import { BreakingToolbar } from './BreakingToolbar';

export const useOpenNews = () => {
  const navigation = useNavigation<Navigation>();
  return (item: News) => navigation.navigate('BreakingDetail', { item });
};

/** A row of a list of breaking news. */
export const BreakingItem = ({ item }: { item: NewsRow }) => {
  const openNews = useOpenNews();
  return item.ad ? (
    <ContentRow row={item} />
  ) : (
    <ContentRow row={item} onPress={() => openNews(item)}>
      <BreakingToolbar item={item} />
    </ContentRow>
  );
};
