/*
 * Runs the request functions against a local backend and checks what completeSignIn leaves in
 * storage and in the query cache. The tests share that storage and build on each other: the second
 * needs the token and the app lock left by the first. Run alone or in another order, they would
 * check less or fail.
 */
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { queryClient } from '@/data/cache/queryClient';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { startBackend, stopBackend } from '@/data/testing/localBackend';
import { getUserProfileQueryOptions } from '@/features/profile';

import { apiLoginRequest, apiSocialLoginRequest, apiVerifyOtp } from './api';
import { completeSignIn } from './completeSignIn';

// Jest lifts this call above the imports, so the factory fetches the backend's settings itself.
jest.mock('@/core/config', () => jest.requireActual('@/data/testing/localBackend').settings);

beforeAll(startBackend);
// Clearing the cache also drops its queries with their clean-up timers.
afterAll(() => {
  stopBackend();
  queryClient.clear();
});

const address = { email: 'sara@example.com' };

/**
 * fetchQuery may answer from the cache while an entry is fresh, so a profile left from the first
 * user would show up in the second reading.
 */
const getProfile = async () => (await queryClient.fetchQuery(getUserProfileQueryOptions())).data;

it('signs in with the code, and leaves nothing of whoever was signed in before', async () => {
  const account = { user: { id: 'reza', name: 'Reza' } };
  completeSignIn((await apiSocialLoginRequest({ account })).data, account);
  expect((await getProfile()).display_name).toBe('Reza');
  // The first user leaves traces of several sorts: a cached list, a stored flag and an app lock.
  queryClient.setQueryData(QUERY_KEYS.user.alarms, ['an alarm of Reza']);
  storage.set(StorageKeys.ASYNC_CHECK_FCM_UPDATE, '1');
  storage.set(StorageKeys.ASYNC_PINCODE, '1234');

  await apiLoginRequest({ address });
  expect(completeSignIn((await apiVerifyOtp({ address, otp: '12345' })).data)).toBe(true);

  // The profile now belongs to the new address, and the alarms, the flag and the Google id are
  // gone. The app lock is the exception: it outlives the change of user.
  expect((await getProfile()).user_email).toBe(address.email);
  expect(queryClient.getQueryData(QUERY_KEYS.user.alarms)).toBeUndefined();
  expect(storage.get(StorageKeys.ASYNC_CHECK_FCM_UPDATE)).toBeUndefined();
  expect(storage.get(StorageKeys.ASYNC_GOOGLE_SIGN_IN_ID)).toBeUndefined();
  expect(storage.get(StorageKeys.ASYNC_AUTH_TYPE)).toBe('email-phone');
  expect(storage.get(StorageKeys.ASYNC_PINCODE)).toBeTruthy();
});

// A 401 here refuses the code and says nothing about the stored session, so it must not sign
// anybody out. The local backend gives that status for this code.
it('keeps the sign-in and the app lock when a code is refused with 401', async () => {
  const token = storage.get(StorageKeys.ASYNC_ACCESS_TOKEN);
  await apiLoginRequest({ address });
  await expect(apiVerifyOtp({ address, otp: '40100' })).rejects.toMatchObject({ status: 401 });
  expect(storage.get(StorageKeys.ASYNC_ACCESS_TOKEN)).toBe(token);
  expect(storage.get(StorageKeys.ASYNC_PINCODE)).toBeTruthy();
});

// A blank refresh token counts as missing. The usable access token beside it must not be stored
// either, or the pair would be mixed.
it('changes nothing when the reply lacks a token', () => {
  const token = storage.get(StorageKeys.ASYNC_ACCESS_TOKEN);
  expect(completeSignIn({ access_token: 'new', refresh_token: ' ' })).toBe(false);
  expect(storage.get(StorageKeys.ASYNC_ACCESS_TOKEN)).toBe(token);
});
