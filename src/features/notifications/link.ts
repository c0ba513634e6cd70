import { config } from '@/core/config';
import { escapePattern, getOwnHostPattern } from '@/core/utils/ownHost';
import { pathSegment } from '@/data/requests/pathSegment';

import type { NotificationItem } from './models';

const rest = '([/?#][^\\s\\\\]*)?$';

/** Tells addresses of the app's own site, whose pages it may open, from all others. */
export const createOwnAddressTest = (site: string) => {
  const host = getOwnHostPattern(site);
  // the local back-end: only that very address is its own
  const start = host ? `https://${host}(:443)?` : escapePattern(site);
  const pattern = new RegExp(`^${start}${rest}`, 'i');
  return (address: string) => pattern.test(address);
};

const isOwnAddress = createOwnAddressTest(config.siteHost);

/** The web page that a notification opens, if any. */
export const notificationLink = ({ deepLink, type, payload }: NotificationItem) => {
  if (deepLink) return isOwnAddress(deepLink) ? deepLink : undefined;
  const follower = payload.display_username;
  return type === 'following' && follower ? `${config.hubHost}/u/${pathSegment(follower)}` : undefined;
};
