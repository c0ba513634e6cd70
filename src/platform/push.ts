import { getApps } from '@react-native-firebase/app';
import { getInAppMessaging, setMessagesDisplaySuppressed } from '@react-native-firebase/in-app-messaging';
import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import notify, { AndroidImportance, type Event, EventType, type Notification } from 'react-native-notify-kit';

import type { LocalNotification, Push, PushMessage } from './push.types';

// a build without the Firebase service files runs without push
const service = getApps().length ? getMessaging() : undefined;
const nothing = () => {};

const isNotificationAuthorized = (status: number) => status > 0;

const readNotification = ({ id, data }: Notification): PushMessage => ({ messageId: id, data });

let openPressed: (message: PushMessage) => void = nothing;

const handleEvent = ({ type, detail }: Event) => {
  if (type === EventType.PRESS && detail.notification) openPressed(readNotification(detail.notification));
};

export const push: Push = {
  allowInAppMessages: async () => {
    if (service) await setMessagesDisplaySuppressed(getInAppMessaging(), false);
  },
  isPermitted: async () => isNotificationAuthorized((await notify.getNotificationSettings()).authorizationStatus),
  requestPermission: async () => {
    const { authorizationStatus } = await notify.requestPermission({ sound: true, announcement: true, badge: true });
    return isNotificationAuthorized(authorizationStatus);
  },
  getToken: async () => (service ? getToken(service) : ''),
  deleteToken: async () => {
    if (service) await deleteToken(service);
  },
  onTokenRefresh: (listener) => (service ? onTokenRefresh(service, listener) : nothing),
  // of a channel that exists Android takes over the name alone
  ensureChannel: async (channel) => {
    await notify.createChannel({ ...channel, sound: 'default', importance: AndroidImportance.HIGH });
  },
  show: async ({ channelId, data, ...notification }: LocalNotification) => {
    const android = {
      channelId,
      importance: AndroidImportance.HIGH,
      pressAction: { id: 'default' },
      // as app.config.ts has them for the notifications that the phone shows by itself
      smallIcon: 'notification_icon',
      color: '#0F766E',
    };
    // on Android the channel has the sound
    const ios = { sound: 'default' };
    await notify.displayNotification({ ...notification, data: data as Notification['data'], android, ios });
  },
  cancel: (id) => notify.cancelNotification(id),
  cancelAll: () => notify.cancelAllNotifications(),
  listenInBackground: () => {
    // iPhones report every press that brings the app back as one in the background
    notify.onBackgroundEvent(async (event) => handleEvent(event));
    // the phone shows what arrives in the background; the service still insists on a handler
    if (service) setBackgroundMessageHandler(service, async () => {});
  },
  onMessage: (listener) => (service ? onMessage(service, listener) : nothing),
  onOpened: (listener) => {
    openPressed = listener;
    const stopPresses = notify.onForegroundEvent(handleEvent);
    const stopOpened = service ? onNotificationOpenedApp(service, listener) : nothing;
    return () => {
      openPressed = nothing;
      stopPresses();
      stopOpened();
    };
  },
  getInitialMessage: async () => {
    const message = service && (await getInitialNotification(service));
    if (message) return message;
    const pressed = await notify.getInitialNotification();
    return pressed && readNotification(pressed.notification);
  },
};
