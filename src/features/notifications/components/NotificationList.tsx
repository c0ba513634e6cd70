import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { LongList } from '@/ui/layout/LongList';
import { LogoLoader } from '@/ui/loading/LogoLoader';
import { PullRefreshControl } from '@/ui/states/PullRefreshControl';
import { usePullRefresh } from '@/ui/states/usePullRefresh';
import { useFailureToast } from '@/ui/toast/useFailureToast';

import type { NotificationItem, NotificationTab } from '../models';
import { mergeNotifications } from '../paging';
import { useNotifications } from '../queries';
import { useMinuteClock } from '../useMinuteClock';
import { useNextPage } from '../useNextPage';
import { NotificationRow } from './NotificationRow';
import { NotificationSkeleton } from './NotificationSkeleton';
import { StateBlock } from './StateBlock';

type Props = {
  tab: NotificationTab;
  onOpen: (item: NotificationItem) => void;
  /** Runs along when the list is pulled. */
  onRefresh: () => Promise<unknown>;
};

/** One view of the inbox. */
export const NotificationList = ({ tab, onOpen, onRefresh }: Props) => {
  const { value } = useTranlator();
  const texts = value.notifications_copy;
  const isFocused = useIsFocused();
  const now = useMinuteClock(isFocused);

  const list = useNotifications(tab, isFocused);
  const items = mergeNotifications(list.data?.pages ?? []);
  const onEndReached = useNextPage(list, items.length, isFocused);
  const pull = usePullRefresh(() => Promise.allSettled([list.refetch(), onRefresh()]));
  useFailureToast({
    failedAt: isFocused && list.isError && !list.isFetching ? list.errorUpdatedAt : 0,
    message: texts.loadError,
    type: 'fail',
  });

  const retry = () => {
    if (list.isFetching) return;
    void (list.isFetchNextPageError ? list.fetchNextPage : list.refetch)({ cancelRefetch: false });
  };

  const whenEmpty = () => {
    if (list.isPending) return <NotificationSkeleton />;
    if (list.isError) return <StateBlock message={texts.loadError} onRetry={retry} style={styles.centre} />;
    return <StateBlock message={tab === 'unread' ? texts.emptyUnread : texts.empty} style={styles.centre} />;
  };
  const footer = () => {
    if (list.isFetchingNextPage) {
      return (
        <View style={styles.loader}>
          <LogoLoader size={20} accessibilityLabel={value.loading_text} />
        </View>
      );
    }
    return list.isError ? <StateBlock message={texts.loadError} onRetry={retry} /> : null;
  };

  const refreshControl = <PullRefreshControl {...pull} />;
  if (!items.length) {
    return (
      <ScrollView refreshControl={refreshControl} contentContainerStyle={styles.whole}>
        {whenEmpty()}
      </ScrollView>
    );
  }
  return (
    <LongList
      // new ones come on top: what is being read stays where it is
      maintainVisibleContentPosition
      data={items}
      extraData={now}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <NotificationRow item={item} now={now} onPress={onOpen} />}
      refreshControl={refreshControl}
      onEndReached={onEndReached}
      onEndReachedThreshold={2}
      ListFooterComponent={footer()}
    />
  );
};

const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
  centre: { flex: 1, justifyContent: 'center' },
  loader: { height: 48, alignItems: 'center', justifyContent: 'center' },
});
