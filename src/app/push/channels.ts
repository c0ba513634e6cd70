import { push } from '@/platform/push';

/** People set sound and importance for each of them in Android's settings. */
const ANDROID_NOTIFICATION_CHANNELS = [
  { channelId: 'channel_price_all', channelName: 'Price' },
  { channelId: 'channel_breaking_news', channelName: 'Breaking News' },
  { channelId: 'channel_campaigns', channelName: 'Campaigns' },
  { channelId: 'channel_custom_alerts', channelName: 'Custom Price' },
  // for messages that name none
  { channelId: 'default', channelName: 'General' },
];

/** Android drops without a word what is meant for a channel that does not exist. */
export const toChannelId = (wanted: unknown) =>
  ANDROID_NOTIFICATION_CHANNELS.find(({ channelId }) => channelId === wanted)?.channelId ?? 'default';

export const ensureNotificationChannels = async () => {
  for (const { channelId, channelName } of ANDROID_NOTIFICATION_CHANNELS) {
    try {
      // oxlint-disable-next-line no-await-in-loop -- Android lists them in the order in which they are made
      await push.ensureChannel({ id: channelId, name: channelName });
    } catch (error) {
      console.warn('Notification channel', channelId, error);
    }
  }
};
