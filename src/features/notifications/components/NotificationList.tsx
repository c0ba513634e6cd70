import { useIsFocused } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import { LongList } from '@/ui/layout/LongList';
import { usePagedList } from '@/ui/states/usePagedList';

import type { NotificationItem, NotificationTab } from '../models';
import { useNotificationItems, useNotifications } from '../queries';
import { NotificationRow } from './NotificationRow';
import { NotificationRowSkeleton } from './NotificationSkeletons';
import { StateBlock } from './StateBlock';

type Props = {
  tab: NotificationTab;
  onOpen: (item: NotificationItem) => void;
  /** Runs along when the list is pulled. */
  onRefresh: () => Promise<unknown>;
};

/** One view of the inbox. */
export const NotificationList = ({ tab, onOpen, onRefresh }: Props) => {
  const texts = useTranlator().value.notifications_copy;
  const isFocused = useIsFocused();
  const query = useNotifications(tab, isFocused);
  const items = useNotificationItems(query.data?.pages ?? []);
  const paging = usePagedList({
    query,
    length: items.length,
    placeholder: <NotificationRowSkeleton />,
    placeholderHeight: 83,
    errorText: texts.loadError,
    whenEmpty: <StateBlock message={tab === 'unread' ? texts.emptyUnread : texts.empty} style={{ paddingTop: 80 }} />,
    refresh: () => Promise.allSettled([query.refetch(), onRefresh()]),
    isActive: isFocused,
  });

  return (
    <LongList
      keepsPlaceBy={() => true}
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <NotificationRow item={item} onPress={onOpen} />}
      {...paging}
    />
  );
};
