import { navigate } from '@/ui/navigation/navigation';

import { ContentRow } from '../../components/ContentRow';
import type { News, NewsRow } from '../models';
import { BreakingToolbar } from './BreakingToolbar';

export const openNews = (item: News) => navigate('BreakingDetail', { item });

/** A row of a list of breaking news. */
export const BreakingItem = ({ item }: { item: NewsRow }) =>
  item.ad ? (
    <ContentRow row={item} />
  ) : (
    <ContentRow row={item} onPress={() => openNews(item)}>
      <BreakingToolbar item={item} />
    </ContentRow>
  );
