import type { Navigation } from '@/ui/navigation/routes';

import { notificationLink } from './link';
import type { NotificationItem } from './models';
import { notificationText } from './text';

/** Opens what the notification tells of, if that is a page. */
export const openNotification = (navigation: Navigation, item: NotificationItem, language: string) => {
  const assetId = item.type === 'price_alert' && item.payload.asset_id;
  if (assetId) {
    navigation.navigate('CoinDetail', { idOrSlug: assetId });
    return;
  }
  const url = notificationLink(item);
  if (url) navigation.navigate('TrendsDetail', { url, title: notificationText(item, language).title });
};
