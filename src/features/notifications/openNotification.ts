import { navigate } from '@/ui/navigation/navigation';

import { notificationLink } from './link';
import type { NotificationItem } from './models';
import { notificationText } from './text';

/** Opens what the notification tells of, if that is a page. */
export const openNotification = (item: NotificationItem, language: string) => {
  const assetId = item.type === 'price_alert' && item.payload?.asset_id;
  if (assetId) {
    navigate('CoinDetail', { idOrSlug: assetId });
    return;
  }
  const url = notificationLink(item);
  if (url) navigate('TrendsDetail', { url, title: notificationText(item, language).title });
};
