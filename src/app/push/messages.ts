import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { captureAppLifecycleError } from '@/data/lifecycleReports';
import { readKey, readRecord } from '@/data/requests/readers';
import { push } from '@/platform/push';
import type { PushData, PushMessage } from '@/platform/push.types';
import { navigate } from '@/ui/navigation/navigation';

import { giveUpWaitingLink } from '../links/deepLinks';
import { openCoin } from '../openCoin';
import { ensureNotificationChannels, toChannelId } from './channels';

type Id = number | string;

/** A record that the push service delivers as such or as JSON text. */
const readNestedRecord = (value: unknown) => {
  if (typeof value !== 'string') return readRecord(value);
  try {
    return readRecord(JSON.parse(value));
  } catch {
    return {};
  }
};

const refreshInbox = () => void queryClient.invalidateQueries({ queryKey: QUERY_KEYS.user.notifications.all });

/** The phone itself shows only what arrives in the background. */
export const displayForegroundMessage = async ({ messageId, notification, data = {} }: PushMessage) => {
  refreshInbox();
  if (!notification) return;
  try {
    if (!(await push.isPermitted())) return;
    await ensureNotificationChannels();
    await push.show({
      id: messageId ?? String(Date.now()),
      title: notification.title,
      body: notification.body,
      data,
      channelId: toChannelId(data.channelId),
    });
  } catch (error) {
    captureAppLifecycleError('notification.foreground_display', error);
  }
};

const withId = (value: unknown, open: (id: Id) => void) => {
  const id = readKey(value);
  if (id !== undefined) open(id);
};

/** What each kind of notification opens. Kinds that are not listed only open the app. */
const pages: Record<string, (data: PushData) => void> = {
  coin: ({ coin }) => withId(readNestedRecord(coin).id, openCoin),
  breaknews: (data) => withId(data.id, (id) => navigate('BreakingDetail', { item: { id } })),
  exchange: (data) => withId(data.id, (idOrSlug) => navigate('ExchangeDetail', { idOrSlug })),
  loyalty: () => navigate('CustomerLoyalty'),
  story_group: (data) => withId(data.id, (id) => navigate('StoryContent', { id })),
};

const REMEMBERED = 20;

/**
 * Phones tell of the same press several times: at once, and at later starts from their list of recent apps, even when
 * others have been pressed since.
 */
const isNews = (messageId: string) => {
  const opened = storage.get(StorageKeys.ASYNC_OPENED_NOTIFICATION)?.split('\n') ?? [];
  if (opened.includes(messageId)) return false;
  storage.set(StorageKeys.ASYNC_OPENED_NOTIFICATION, [messageId, ...opened].slice(0, REMEMBERED).join('\n'));
  return true;
};

export const routeOpenedNotification = async (message: PushMessage | null) => {
  if (!message?.data) return;
  const { messageId, data } = message;
  if (messageId && !isNews(messageId)) return;
  refreshInbox();
  giveUpWaitingLink();

  const page = readKey(data.page);
  if (!page) navigate('Notification');
  else if (Object.hasOwn(pages, page)) pages[page]?.(data);

  if (!messageId) return;
  try {
    await push.cancel(messageId);
  } catch (error) {
    captureAppLifecycleError('notification.cancel_after_open', error);
  }
};
