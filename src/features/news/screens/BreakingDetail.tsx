import { type RouteProp, useRoute } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import type { Routes } from '@/ui/navigation/routes';

import { NewsFacts } from '../breaking/components/NewsFacts';
import type { News } from '../breaking/models';
import { useBreaknewsDetailQuery } from '../breaking/queries';
import { ReadingPage } from '../components/ReadingPage';
import { ReadingTitle } from '../components/ReadingTitle';

/** Lists hand over the whole record, searches and notifications little more than its id. */
const isWhole = (item: Routes['BreakingDetail']['item']): item is News => Boolean(item?.html);

const titles = { fa: 'جزئیات خبر', en: 'News details' };

/** One piece of breaking news. */
export const BreakingDetail = () => {
  const { item, parseUrl } = useRoute<RouteProp<Routes, 'BreakingDetail'>>().params;
  const { language } = useTranlator();
  const query = useBreaknewsDetailQuery({
    idOrSlug: item?.id ?? parseUrl,
    handed: isWhole(item) ? item : undefined,
    enabled: language === 'fa' || !isWhole(item),
  });
  const news = query.data;
  return (
    <ReadingPage
      title={titles[language]}
      shareLink={news?.link}
      text={news && { ...news, imageUrl: news.imageUrl || news.thumbnail }}
      isFetching={query.isFetching}
      failure={query.error}
      retry={() => void query.refetch()}
      header={<ReadingTitle>{news?.title}</ReadingTitle>}
      footer={news && <NewsFacts news={news} />}
    />
  );
};
