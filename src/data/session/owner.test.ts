import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { decrypt } from '@/core/storage/encryption';
import { StorageKeys } from '@/core/storage/storageKeys';
import { keyValue } from '@/platform/keyValue';

const listeners = jest.spyOn(AppState, 'addEventListener').mock.calls;
const { useIsSignedIn } = jest.requireActual<typeof import('./owner')>('./owner');

jest.mock('@/core/storage/encryption', () => ({
  ...jest.requireActual('@/core/storage/encryption'),
  decrypt: jest.fn(),
}));

test('a user whose sign-in the keystore kept back at the start is signed in when they come back to the app', async () => {
  jest.mocked(decrypt).mockImplementation(() => {
    throw new Error('The keystore fails');
  });
  [StorageKeys.ASYNC_ACCESS_TOKEN, StorageKeys.ASYNC_REFRESH_TOKEN].forEach((key) => keyValue.set(key, 'encrypted'));
  const { result } = await renderHook(useIsSignedIn);
  expect(result.current).toBe(false);

  jest.mocked(decrypt).mockReturnValue('token');
  await act(async () => listeners.forEach(([, listener]) => (listener as (state: string) => void)('active')));
  expect(result.current).toBe(true);
});
