import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CoinDetailModel } from '@/data/coins/coin';
import { CoinEventEmitter } from '@/data/live/events';
import { Empty } from '@/ui/states/Empty';

import { useCoinTopicsQuery } from '../queries';
import { NewTopicBar } from './NewTopicBar';
import { TopicPages } from './TopicPages';

/** What people write about a coin; `id` 0 while it loads. */
export const CoinTopics = ({ coin }: { coin: CoinDetailModel }) => {
  const tag = String(coin.topic_tag);
  const query = useCoinTopicsQuery(coin.id ? tag : '');

  const reload = useEffectEvent(() => {
    if (tag) void query.refetch();
  });
  useEffect(() => {
    const listener = () => reload();
    CoinEventEmitter.on('topic:created', listener);
    return () => CoinEventEmitter.off('topic:created', listener);
  }, []);

  return (
    <View style={styles.page}>
      {coin.id && !tag ? <Empty showIcon /> : <TopicPages query={query} currentTag={tag} />}
      {coin.id ? <NewTopicBar /> : null}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
