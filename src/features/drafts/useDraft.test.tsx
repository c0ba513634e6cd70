import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { dropSnapshots, writeCachedJson } from '@/data/cache/snapshots';
import { readWriting, storeWriting } from '@/data/publishing/writing';
import { changeOwner } from '@/data/session/owner';
import { keyValue } from '@/platform/keyValue';

import { textDraft } from './kinds';
import { useDraft } from './useDraft';

// what changes is drawn before a test looks
notifyManager.setScheduler(queueMicrotask);

const { ASYNC_ACCESS_TOKEN, ASYNC_REFRESH_TOKEN, ASYNC_AUTH_TIME } = StorageKeys;

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const open = async (subject = 'bitcoin') => {
  const { result, unmount } = await renderHook(() => useDraft(subject, textDraft), { wrapper });
  return {
    read: () => result.current[0],
    write: (text: string) => act(async () => result.current[1](() => text)),
    close: () => act(async () => unmount()),
  };
};

const signIn = (time: string) =>
  act(async () => {
    for (const key of [ASYNC_ACCESS_TOKEN, ASYNC_REFRESH_TOKEN]) storage.set(key, 'token');
    storage.set(ASYNC_AUTH_TIME, time);
    await changeOwner();
  });

const endSignIn = () =>
  act(async () => {
    for (const key of [ASYNC_ACCESS_TOKEN, ASYNC_REFRESH_TOKEN, ASYNC_AUTH_TIME]) storage.remove(key);
    await changeOwner();
  });

const getProfile = (id: number) =>
  act(async () => void queryClient.setQueryData(QUERY_KEYS.user.profile, { data: { user_id: id } }));

beforeEach(() => {
  // profiles come when a test says so
  queryClient.setQueryDefaults(QUERY_KEYS.user.profile, { queryFn: () => new Promise(() => {}) });
});
afterEach(async () => {
  await endSignIn();
  queryClient.clear();
});

test('a text is there again where it was begun, until it is published, by a page that has gone if need be', async () => {
  const first = await open();
  await first.write('To be continued');
  await first.close();
  expect((await open('gold')).read()).toBe('');
  const again = await open();
  expect(again.read()).toBe('To be continued');
  await first.write('');
  expect(again.read()).toBe('');
});

test('a text is seen by its writer alone, whatever ends in between', async () => {
  const guest = await open();
  await guest.write('By a guest');
  await guest.close();

  await signIn('1');
  const page = await open();
  expect(page.read()).toBe('');
  await page.write('By Sara');
  await getProfile(1);
  expect(page.read()).toBe('By Sara');
  await endSignIn();
  dropSnapshots();
  expect(page.read()).toBe('By Sara');

  await signIn('2');
  await getProfile(2);
  expect(page.read()).toBe('');
  await page.close();
  await endSignIn();
  const guestAgain = await open();
  expect(guestAgain.read()).toBe('By a guest');

  // whoever signs in to publish takes along what they have just written
  await signIn('3');
  expect(guestAgain.read()).toBe('By a guest');
  await getProfile(1);
  expect(guestAgain.read()).toBe('By Sara\nBy a guest');
  await guestAgain.write('');
});

test('what is known of a text that has been sent goes with its writer', async () => {
  const draft = { subject: 'sent' };
  const getNewest = () => readWriting(draft)?.newestBefore;
  const page = await open(draft.subject);
  await page.write('By a guest who signs in');
  storeWriting(draft, { begun: 1, newestBefore: 100 });
  await signIn('4');
  expect(getNewest()).toBe(100);
  await getProfile(1);
  expect(getNewest()).toBe(100);
  await endSignIn();
  expect(getNewest()).toBe(100);

  await signIn('5');
  await getProfile(2);
  expect(getNewest()).toBeUndefined();
  await getProfile(1);
  expect(getNewest()).toBe(100);
  await page.write('');
});

test('copies of what servers have sent make room for a text', async () => {
  writeCachedJson('prices', [1, 2, 3]);
  const { set } = keyValue;
  const full = jest.spyOn(keyValue, 'set').mockImplementation((key, text) => {
    if (keyValue.get('prices')) throw new Error('No space left');
    set(key, text);
  });
  const page = await open('full');
  await page.write('Kept');
  expect(keyValue.get('draft:guest:full')).toBe('"Kept"');
  full.mockRestore();
});
