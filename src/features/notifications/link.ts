import { config } from '@/core/config';
import { pathSegment } from '@/data/requests/pathSegment';

import type { NotificationItem } from './models';

const escape = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

const rest = '([/?#][^\\s\\\\]*)?$';

/** Tells addresses of the app's own site, whose pages it may open, from all others. */
export const createOwnAddressTest = (site: string) => {
  const [, domain] = /^https:\/\/(?:www\.)?([^/:]+)/i.exec(site) ?? [];
  // without a secure site the app talks to the local back-end: there only that very address is its own
  const start = domain ? `https://([a-z\\d-]+\\.)*${escape(domain)}(:443)?` : escape(site);
  const pattern = new RegExp(`^${start}${rest}`, 'i');
  return (address: string) => pattern.test(address);
};

const isOwnAddress = createOwnAddressTest(config.siteHost);

/** The web page that a notification opens, if any. */
export const notificationLink = ({ deepLink, type, payload }: NotificationItem) => {
  if (deepLink) return isOwnAddress(deepLink) ? deepLink : undefined;
  const follower = payload?.notification?.data?.display_username;
  return type === 'following' && follower ? `${config.hubHost}/u/${pathSegment(follower)}` : undefined;
};
