import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { queryClient } from '@/data/cache/queryClient';
import { readCachedJson, writeUserJson } from '@/data/cache/snapshots';

import { apiGetProfile } from './api';
import { getUserProfileQueryOptions } from './queries';

jest.mock('./api');
const reply = jest.mocked(apiGetProfile);

const getProfile = () => queryClient.fetchQuery(getUserProfileQueryOptions());

beforeEach(() => {
  storage.set(StorageKeys.ASYNC_ACCESS_TOKEN, 'access');
  storage.set(StorageKeys.ASYNC_REFRESH_TOKEN, 'refresh');
  writeUserJson('cached_user_profile', { user_id: 7, display_name: 'Sara' });
});
afterEach(() => queryClient.clear());

it('asks for a new profile at the start, although the last one is there', async () => {
  reply.mockResolvedValue({ data: { id: 7, display_name: 'Sara Karimi' }, meta: undefined });
  expect((await getProfile()).data).toMatchObject({ user_id: 7, display_name: 'Sara Karimi' });
  await getProfile();
  expect(reply).toHaveBeenCalledTimes(1);
  expect(readCachedJson('cached_user_profile')).toMatchObject({ display_name: 'Sara Karimi' });
});

it('keeps the last profile when a reply names no user', async () => {
  reply.mockResolvedValue({ data: {}, meta: undefined });
  await expect(getProfile()).rejects.toThrow('without an id');
  expect(queryClient.getQueryData(getUserProfileQueryOptions().queryKey)?.data.user_id).toBe(7);
  expect(readCachedJson('cached_user_profile')).toMatchObject({ user_id: 7 });
});

it('gives what the user has written their new name, and the picture that has changed', async () => {
  const sara = { username: 'sara_m', name: 'Sara', avatar: 'https://hub/sara.png' };
  const mina = { username: 'mina', name: 'Sara' };
  const messages = ['user', 'chat', 'messages', 1];
  queryClient.setQueryData(messages, [{ author: sara, thread: { participants: [mina, sara] } }]);
  reply.mockResolvedValue({ data: { id: 7, user_login: 'sara_m', display_name: 'Sara Karimi' }, meta: undefined });
  await getProfile();
  const renamed = { ...sara, name: 'Sara Karimi' };
  expect(queryClient.getQueryData(messages)).toEqual([{ author: renamed, thread: { participants: [mina, renamed] } }]);
});
