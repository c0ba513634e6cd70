import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { formerPush } from '@/data/session/formerPush';
import { push } from '@/platform/push';
import type { PushMessage } from '@/platform/push.types';
import { navigate } from '@/ui/navigation/navigation';

import { handleDeepLink } from '../links/deepLinks';
import { ensureNotificationChannels } from './channels';
import { displayForegroundMessage, routeOpenedNotification } from './messages';
import { createPushRegistration } from './pushToken';

jest.mock('@/ui/navigation/navigation', () => ({ navigate: jest.fn() }));
jest.mock('@/platform/push', () => jest.requireActual('@/platform/push.web'));

const { ASYNC_FCM_TOKEN, ASYNC_CHECK_FCM_UPDATE, ASYNC_ACCESS_TOKEN, ASYNC_REFRESH_TOKEN, ASYNC_OPENED_NOTIFICATION } =
  StorageKeys;
const keys = [
  ASYNC_FCM_TOKEN,
  ASYNC_CHECK_FCM_UPDATE,
  ASYNC_ACCESS_TOKEN,
  ASYNC_REFRESH_TOKEN,
  ASYNC_OPENED_NOTIFICATION,
];
const phone = window.qevloraPush!;

const signIn = () => [ASYNC_ACCESS_TOKEN, ASYNC_REFRESH_TOKEN].forEach((key) => storage.set(key, 'x'));

beforeEach(() => {
  keys.forEach(storage.remove);
  Object.assign(phone, { shown: [], channels: {}, isPermitted: true, token: 'first' });
  jest.mocked(navigate).mockClear();
});

const flush = () => new Promise((resolve) => setTimeout(resolve, 0));

describe('token', () => {
  const register = jest.fn(async (_token: { token: string }): Promise<unknown> => undefined);
  const { startNotifications, checkPushTokenRegistration } = createPushRegistration(register);
  beforeEach(() => register.mockReset());

  it('is kept while nobody is signed in, and registered after the sign-in', async () => {
    await startNotifications();
    expect(storage.get(ASYNC_FCM_TOKEN)).toBe('first');
    expect(register).not.toHaveBeenCalled();
    signIn();
    await checkPushTokenRegistration();
    expect(register).toHaveBeenCalledWith({ token: 'first' });
    expect(phone.channels).toHaveProperty('channel_price_all');
  });

  it.each([
    ['a renewed one', async () => 'renewed', 'renewed'],
    ['the stored one when the phone has none', async () => '', 'stored'],
    ['the stored one when the phone fails', () => Promise.reject(new Error('no service')), 'stored'],
  ])('is the phone’s at each start: %s', async (_which, getToken, expected) => {
    signIn();
    storage.set(ASYNC_FCM_TOKEN, 'stored');
    jest.spyOn(push, 'getToken').mockImplementationOnce(getToken);
    await startNotifications();
    await flush();
    expect(register).toHaveBeenCalledWith({ token: expected });
    expect(storage.get(ASYNC_FCM_TOKEN)).toBe(expected);
  });

  it.each([
    [10_799, 0],
    [10_800, 1],
  ])('%d seconds after the last registration: %d more', async (age, times) => {
    signIn();
    storage.set(ASYNC_FCM_TOKEN, 'first');
    storage.set(ASYNC_CHECK_FCM_UPDATE, String(Math.floor(Date.now() / 1000) - age));
    await checkPushTokenRegistration();
    expect(register).toHaveBeenCalledTimes(times);
  });

  it('stays the newest when a former one is registered after it', async () => {
    signIn();
    const late = Promise.withResolvers<void>();
    register.mockReturnValueOnce(late.promise);
    const { acceptPushToken } = createPushRegistration(register);
    acceptPushToken('dead');
    acceptPushToken('new');
    await flush();
    late.resolve();
    await flush();
    expect(storage.get(ASYNC_FCM_TOKEN)).toBe('new');
  });

  it('is replaced after the server has refused it', async () => {
    signIn();
    storage.set(ASYNC_FCM_TOKEN, 'first');
    register.mockRejectedValueOnce({ status: 402, message: '' });
    await checkPushTokenRegistration();
    expect(storage.get(ASYNC_FCM_TOKEN)).toBeUndefined();
    expect(phone.token).not.toBe('first');
    await startNotifications();
    await flush();
    expect(register).toHaveBeenLastCalledWith({ token: phone.token });
  });

  it('is replaced once, however often the server refuses', async () => {
    signIn();
    storage.set(ASYNC_FCM_TOKEN, 'first');
    register.mockRejectedValue({ status: 402, message: '' });
    const { acceptPushToken, ...registration } = createPushRegistration(register);
    const stopTokens = push.onTokenRefresh(acceptPushToken);
    await Promise.all([registration.startNotifications(), registration.checkPushTokenRegistration()]);
    await flush();
    stopTokens();
    expect(register.mock.calls.map(([{ token }]) => token)).toEqual(['first', 'first', phone.token]);
    expect(storage.get(ASYNC_FCM_TOKEN)).toBe(phone.token);
  });

  it('is replaced for the next user when no server has heard that the former one signed out', async () => {
    storage.set(ASYNC_FCM_TOKEN, 'first');
    phone.shown = [{ id: 'm1', data: {}, channelId: 'default' }];
    const told = Promise.withResolvers<void>();
    formerPush.goesOn();
    formerPush.endsWith(told.promise);
    signIn();
    const checked = checkPushTokenRegistration();
    await flush();
    expect(register).not.toHaveBeenCalled();
    jest.spyOn(push, 'deleteToken').mockRejectedValueOnce(new Error('no network'));
    told.resolve();
    await checked;
    await checkPushTokenRegistration();
    expect(phone.token).not.toBe('first');
    expect(register).toHaveBeenLastCalledWith({ token: phone.token });
    expect(phone.shown).toEqual([]);
  });

  it('is not asked for without the permission', async () => {
    phone.isPermitted = false;
    await startNotifications();
    expect(storage.get(ASYNC_FCM_TOKEN)).toBeUndefined();
  });
});

it.each([
  ['fa', 'اخبار فوری'],
  ['en', 'Breaking News'],
])('names what people find in the settings of Android in the language "%s"', async (language, name) => {
  await ensureNotificationChannels();
  storage.set(StorageKeys.ASYNC_CHOOSED_LANGUAGE, language);
  await ensureNotificationChannels();
  expect(phone.channels.channel_breaking_news).toBe(name);
  storage.remove(StorageKeys.ASYNC_CHOOSED_LANGUAGE);
});

describe('a message that arrives in the open app', () => {
  const notification = { title: 'Bitcoin', body: '+5 %' };

  it.each([
    ['on the channel it names', { notification, data: { channelId: 'channel_price_all' } }, ['channel_price_all']],
    ['on the default channel', { notification }, ['default']],
    ['there too when its channel does not exist', { notification, data: { channelId: 'offers' } }, ['default']],
    ['not at all when it only brings data', { data: { page: 'coin' } }, []],
  ])('is shown %s', async (_where, message: PushMessage, channels) => {
    queryClient.setQueryData(QUERY_KEYS.user.notifications.unread, 1);
    await displayForegroundMessage(message);
    expect(phone.shown.map(({ channelId }) => channelId)).toEqual(channels);
    expect(queryClient.getQueryState(QUERY_KEYS.user.notifications.unread)?.isInvalidated).toBe(true);
    queryClient.clear();
  });
});

it.each([
  [{}, ['Notification']],
  [{ page: 'coin', coin: { id: 5 } }, ['CoinDetail', { idOrSlug: 5 }]],
  [{ page: 'coin', coin: '{"id":5}' }, ['CoinDetail', { idOrSlug: 5 }]],
  [{ page: 'coin', coin: 'bitcoin' }, undefined],
  [{ page: 'breaknews', id: '7' }, ['BreakingDetail', { item: { id: '7' } }]],
  [{ page: 'exchange', id: '7' }, ['ExchangeDetail', { idOrSlug: '7' }]],
  [{ page: 'exchange' }, undefined],
  [{ page: 'loyalty' }, ['CustomerLoyalty']],
  [{ page: 'story_group', id: '7' }, ['StoryContent', { id: '7' }]],
  [{ page: 'ideas' }, undefined],
  [{ page: '__proto__' }, undefined],
])('opening a notification with %j leads to %j', async (data, target) => {
  phone.shown = [{ id: 'm1', data, channelId: 'default' }];
  await routeOpenedNotification({ messageId: 'm1', data });
  await routeOpenedNotification({ messageId: 'm1', data }); // once more, as the one that started the app
  expect(jest.mocked(navigate).mock.calls).toEqual(target ? [target] : []);
  expect(phone.shown).toEqual([]);
});

it('opens the notification that started the app only once, although another was opened since', async () => {
  const press = (messageId: string) => routeOpenedNotification({ messageId, data: { page: 'loyalty' } });
  await press('first');
  await press('second');
  await press('first');
  expect(navigate).toHaveBeenCalledTimes(2);
});

it('a notification’s page is not covered by a link that was pressed before and still waits', async () => {
  jest.useFakeTimers();
  await handleDeepLink('qevlora://openWidget/bitcoin');
  await routeOpenedNotification({ data: { page: 'loyalty' } });
  jest.runAllTimers();
  jest.useRealTimers();
  expect(jest.mocked(navigate).mock.calls).toEqual([['CustomerLoyalty']]);
});
