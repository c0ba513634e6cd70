import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useTranlator } from '@/core/language/language';
import { useCoinContext } from '@/features/coins';
import { Header } from '@/ui/headers/Header';
import { Container } from '@/ui/layout/Container';
import type { Routes } from '@/ui/navigation/routes';
import { Empty } from '@/ui/states/Empty';

import { topicKinds } from '../topics/api';
import { NewTopicBar } from '../topics/components/NewTopicBar';
import { TopicPages } from '../topics/components/TopicPages';
import { useTopicsCollectionQuery } from '../topics/queries';

const titles = { discussion: 'discussion_topics', questions: 'questions_Answers', tutorial: 'tutorial_topic' } as const;

/** The topics of one kind, about the current coin when there is one. */
export const TopicsList = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'TopicsList'>>();
  const { value } = useTranlator();
  const { coinObject } = useCoinContext();
  const type = topicKinds.find((kind) => kind === params?.topicType);
  const query = useTopicsCollectionQuery({ type, tag: String(coinObject.topic_tag) });

  // what is cached shows at once, and is renewed
  const renew = useEffectEvent(() => {
    if (type) void query.refetch({ cancelRefetch: false });
  });
  useEffect(() => renew(), []);

  return (
    <Container>
      <Header navigation={navigation} title={type && value[titles[type]]} />
      {type ? <TopicPages query={query} /> : <Empty showIcon />}
      <NewTopicBar />
    </Container>
  );
};
