import { type RouteProp, useRoute } from '@react-navigation/native';

import { hubSiteUrl } from '@/data/requests/addresses';
import { ReadingPage } from '@/features/news';
import type { Routes } from '@/ui/navigation/routes';

import { IdeaHeader } from '../components/IdeaHeader';
import { IdeaToolbarDetail } from '../components/IdeaToolbarDetail';
import { useTopicDetailQuery } from '../queries';

/** One analysis of the hub. */
export const IdeaDetail = () => {
  const { idOrSlug } = useRoute<RouteProp<Routes, 'IdeaDetail'>>().params;
  const { data: idea, isFetching, error, refetch } = useTopicDetailQuery(idOrSlug);
  return (
    <ReadingPage
      title="جزئیات تحلیل"
      shareLink={idea?.url}
      text={idea ? { ...idea, link: `${hubSiteUrl}/`, comments: idea.replies } : undefined}
      isFetching={isFetching}
      failure={error}
      retry={() => void refetch()}
      pictureLabel={idea?.title}
      header={<>{idea && <IdeaHeader idea={idea} />}</>}
      footer={<>{idea && <IdeaToolbarDetail idea={idea} />}</>}
    />
  );
};
