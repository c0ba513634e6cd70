import { restoreLanguage } from '@/core/language/language';
import { push } from '@/platform/push';

/** People set sound and importance for each of them in Android's settings. */
const ANDROID_NOTIFICATION_CHANNELS = [
  { channelId: 'channel_price_all', channelName: { fa: 'قیمت', en: 'Price' } },
  { channelId: 'channel_breaking_news', channelName: { fa: 'اخبار فوری', en: 'Breaking News' } },
  { channelId: 'channel_campaigns', channelName: { fa: 'کمپین‌ها', en: 'Campaigns' } },
  { channelId: 'channel_custom_alerts', channelName: { fa: 'هشدار قیمت', en: 'Custom Price' } },
  // for messages that name none
  { channelId: 'default', channelName: { fa: 'عمومی', en: 'General' } },
];

/** Android drops without a word what is meant for a channel that does not exist. */
export const toChannelId = (wanted: unknown) =>
  ANDROID_NOTIFICATION_CHANNELS.find(({ channelId }) => channelId === wanted)?.channelId ?? 'default';

/** Makes sure that they exist, and names them in the app's language. */
export const ensureNotificationChannels = async () => {
  const language = restoreLanguage();
  for (const { channelId, channelName } of ANDROID_NOTIFICATION_CHANNELS) {
    try {
      // oxlint-disable-next-line no-await-in-loop -- Android lists them in the order in which they are made
      await push.ensureChannel({ id: channelId, name: channelName[language] });
    } catch (error) {
      console.warn('Notification channel', channelId, error);
    }
  }
};
