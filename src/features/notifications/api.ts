import { Get, Patch, Post } from '@/data/requests/http';
import { pathSegment } from '@/data/requests/pathSegment';
import { RequestPriority } from '@/data/requests/queue';

import {
  type NotificationPreferences,
  type NotificationTab,
  parseNotificationPage,
  parsePreferences,
  readAssets,
} from './models';

const PAGE_SIZE = 50;
const PREFERENCES_URL = '/notifications/preferences';

const getNotifications = async (query: { limit: number; offset: number }, signal?: AbortSignal) => {
  const reply = await Get({ url: '/notifications', query, signal }).promise;
  return parseNotificationPage(reply, query.offset);
};

export const apiGetNotifications = (tab: NotificationTab, offset: number, signal?: AbortSignal) => {
  const category = tab === 'hub' || tab === 'price' ? { category: tab } : undefined;
  const query = { limit: PAGE_SIZE, offset, unreadOnly: tab === 'unread', ...category };
  return getNotifications(query, signal);
};

/** The coins of price alerts. */
export const apiGetAssets = async (ids: number[], signal?: AbortSignal) => {
  const { data } = await Get({ url: '/coins/mapped', query: { ids: ids.join(',') }, signal }).promise;
  return readAssets(data);
};

export const apiGetUnreadCount = async (signal?: AbortSignal) => {
  const query = { limit: 1, offset: 0, unreadOnly: true };
  return (await getNotifications(query, signal)).count;
};

/** Without an id it marks them all. */
export const apiReadNotification = (id?: string | number) =>
  Patch({ url: id === undefined ? '/notifications/read-all' : `/notifications/${pathSegment(id)}/read` }).promise;

export const apiGetNotificationPreferences = async (signal?: AbortSignal) => {
  const { data } = await Get({ url: PREFERENCES_URL, signal }).promise;
  return parsePreferences(data);
};

/** Gives the preferences as the server holds them afterwards. */
export const apiSetNotificationPreferences = async (patch: Partial<NotificationPreferences>) => {
  await Patch({ url: PREFERENCES_URL, body: patch }).promise;
  return apiGetNotificationPreferences();
};

export const apiRegisterFcmToken = ({ token }: { token: string }) => {
  const body = { token, dispatcher: 'firebase', platform: 'app' };
  return Post({ url: '/notifications/register', body, priority: RequestPriority.HIGH }).promise;
};
