import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { newImageURL } from '@/data/requests/addresses';
import { Icons } from '@/ui/icons/Icons';
import { RemoteImage } from '@/ui/images/RemoteImage';

import { type NotificationIcon, notificationIcon } from '../icon';
import type { NotificationItem } from '../models';

const icons = {
  reply: Icons.NotifReply,
  mention: Icons.NotifChatMention,
  quote: Icons.NotifQuote,
  like: Icons.NotifLike,
  invite: Icons.NotifInvite,
  watch: Icons.NotifTag,
  thread: Icons.NotifChatThread,
  follow: Icons.NotifFollow,
  message: Icons.NotifChatIncome,
  bell: Icons.NotifBell,
} satisfies Record<NotificationIcon, unknown>;

const getPicture = ({ type, payload, asset }: NotificationItem) =>
  type === 'price_alert' && payload.asset_id ? `${newImageURL}/${payload.asset_id}/64x64.png` : asset?.logo;

/** The coin's logo, or a sign for what has happened. */
export const NotificationPicture = ({ item }: { item: NotificationItem }) => {
  const { color } = useTheme();
  const picture = getPicture(item);
  if (picture) {
    return (
      <RemoteImage
        source={picture}
        resizeMode="contain"
        style={styles.circle}
        placeholder={<View />}
        fallbackComponent={<Icons.NotifBell width={24} height={24} stroke={color.COLOR_TEXT_300} />}
      />
    );
  }
  const Icon = icons[notificationIcon(item)];
  return (
    <View style={[styles.circle, { borderWidth: 1, borderColor: color.COLOR_BORDER_200 }]}>
      <Icon width={24} height={24} stroke={color.COLOR_TEXT_300} />
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
});
