import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { SegmentedTabs } from '@/ui/controls/SegmentedTabs';
import type { Navigation } from '@/ui/navigation/routes';
import { LiveText } from '@/ui/text/LiveText';
import { Text } from '@/ui/text/Text';

import type { NotificationItem, NotificationTab } from '../models';
import { openNotification } from '../openNotification';
import { useUnreadNotifications } from '../queries';
import { useMarkRead } from '../useMarkRead';
import { NotificationList } from './NotificationList';

const tabs: NotificationTab[] = ['all', 'unread', 'hub', 'price'];

export const Inbox = () => {
  const navigation = useNavigation<Navigation>();
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const texts = value.notifications_copy;
  const [tab, setTab] = useState<NotificationTab>('all');
  const { data: unreadCount = 0, refetch: refreshCount } = useUnreadNotifications(useIsFocused());
  const { markRead, isReading, hasFailed, forgetFailure } = useMarkRead();

  const selectTab = (next: NotificationTab) => {
    setTab(next);
    forgetFailure();
  };
  const open = (item: NotificationItem) => {
    if (!item.readAt) markRead(item.id);
    openNotification(navigation, item, language);
  };

  return (
    <>
      <View style={styles.tabs}>
        <SegmentedTabs
          tabs={tabs.map((key) => ({ key, title: texts[key] }))}
          selected={tab}
          onSelect={selectTab}
          inset={16}
          quietColor={color.COLOR_TEXT_200}
        />
      </View>
      {unreadCount > 0 && (
        <Pressable
          accessibilityRole="button"
          disabled={isReading}
          onPress={() => markRead()}
          style={({ pressed }) => [
            styles.readAll,
            { alignSelf: language === 'fa' ? 'flex-start' : 'flex-end', opacity: isReading || pressed ? 0.6 : 1 },
          ]}
        >
          <Text size={12} weight="500" style={{ color: color.COLOR_PRIMARY }}>
            {texts.readAll}
          </Text>
        </Pressable>
      )}
      {hasFailed && unreadCount > 0 && (
        <LiveText size={12} style={[styles.failure, { color: color.COLOR_RED_PRIMARY }]}>
          {texts.readError}
        </LiveText>
      )}
      <View style={{ flex: 1 }}>
        <NotificationList key={tab} tab={tab} onOpen={open} onRefresh={refreshCount} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  tabs: { marginTop: 12, marginBottom: 4 },
  readAll: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  failure: { textAlign: 'center', paddingHorizontal: 16, paddingVertical: 8 },
});
