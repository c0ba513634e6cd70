import { StyleSheet, View } from 'react-native';

import type { CoinDetailModel } from '@/data/coins/coin';
import { Empty } from '@/ui/states/Empty';

import { useCoinTopicsQuery } from '../queries';
import { useTopicCreated } from '../useTopicCreated';
import { NewTopicBar } from './NewTopicBar';
import { TopicPages } from './TopicPages';

/** What people write about a coin; `id` 0 while it loads. */
export const CoinTopics = ({ coin }: { coin: CoinDetailModel }) => {
  const tag = String(coin.topic_tag);
  const query = useCoinTopicsQuery(coin.id ? tag : '');

  useTopicCreated(() => {
    if (tag) void query.refetch();
  });

  return (
    <View style={styles.page}>
      {coin.id && !tag ? <Empty showIcon /> : <TopicPages query={query} currentTag={tag} />}
      {coin.id ? <NewTopicBar /> : null}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
