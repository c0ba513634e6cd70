import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { type ComponentProps, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { newTopicUrl } from '@/data/requests/addresses';
import { useIsSignedIn } from '@/data/session/owner';
import { LongList, type LongListProps, type LongListRef } from '@/ui/layout/LongList';
import { useTabBarInset } from '@/ui/layout/useTabBarInset';
import type { Navigation } from '@/ui/navigation/routes';
import { usePagedList } from '@/ui/states/usePagedList';

import { AddButton } from '../../rows/components/AddButton';
import { TrendItemSkeleton } from '../../rows/components/CardSkeletons';
import { TrendItem } from '../../rows/components/TrendItem';
import { getHubTopicKey, type HubTopic } from '../../rows/models';
import { hubTexts } from '../../texts';
import type { TrendsQuery } from '../queries';

export type FeedProps = { onScroll?: LongListProps<HubTopic>['onScroll'] };

type Props = FeedProps &
  Pick<ComponentProps<typeof TrendItem>, 'hideFollow'> & {
    query: TrendsQuery;
    placeholder: 'topic' | 'reply';
    /** Another one is read from its beginning. */
    edition?: number;
  };

/** The cards of a feed, and over them the way to write something. */
export const TrendPages = ({ query, placeholder, edition, hideFollow, onScroll }: Props) => {
  const { value, language } = useTranlator();
  const navigation = useNavigation<Navigation>();
  const list = useRef<LongListRef>(null);
  useScrollToTop(list);
  useEffect(() => void list.current?.scrollToOffset({ offset: 0, animated: false }), [edition]);
  const bottomInset = useTabBarInset();
  const isSignedIn = useIsSignedIn();
  const trends = query.data ?? [];
  const paging = usePagedList({
    query,
    length: trends.length,
    placeholder: <TrendItemSkeleton variant={placeholder} />,
    placeholderHeight: placeholder === 'topic' ? 360 : 180,
    errorText: value.server_error,
  });
  return (
    <View style={styles.page}>
      <LongList
        ref={list}
        keepsPlaceBy={({ standing }) => !standing}
        data={trends}
        keyExtractor={(item) => getHubTopicKey(item) ?? ''}
        renderItem={({ item }) => <TrendItem item={item} hideFollow={hideFollow} />}
        onScroll={onScroll}
        contentContainerStyle={[styles.list, { paddingBottom: bottomInset + 85 }]}
        {...paging}
      />
      {isSignedIn && language === 'fa' && (
        <AddButton
          label={value.new_topic}
          onPress={() => navigation.navigate('TrendsDetail', { title: hubTexts.newTopicPage, url: newTopicUrl })}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 }, list: { paddingInline: 20 } });
