import { getInAppMessaging, setMessagesDisplaySuppressed } from '@react-native-firebase/in-app-messaging';
import { deleteToken, getMessaging, getToken, onMessage, onTokenRefresh } from '@react-native-firebase/messaging';
import notify, { AndroidImportance, AuthorizationStatus, EventType } from 'react-native-notify-kit';

export const push = {
  init: async () => {
    await setMessagesDisplaySuppressed(getInAppMessaging(), false);
    onMessage(getMessaging(), async () => {});
    onTokenRefresh(getMessaging(), () => {});
    await notify.createChannel({ id: 'a', name: 'A', importance: AndroidImportance.HIGH, sound: 'default' });
    notify.onForegroundEvent(({ type }) => type === EventType.PRESS);
    return (await notify.getNotificationSettings()).authorizationStatus > AuthorizationStatus.DENIED;
  },
  token: async () => getToken(getMessaging()),
  drop: async () => deleteToken(getMessaging()),
  show: async (title: string, body: string) =>
    void (await notify.displayNotification({ title, body, android: { channelId: 'a' } })),
  onOpen: () => () => {},
};
