import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { queryClient } from '@/data/cache/queryClient';
import { writeUserJson } from '@/data/cache/snapshots';

import { apiSendProfileOtp, apiUpdateProfileEmail } from './api';
import { useContactChange } from './useContactChange';

jest.mock('./api');
jest.mock('@/ui/toast/toast', () => ({ useToast: () => jest.fn() }));

const address = 'a.person.with.a.long.name@subdomain.example.com';

afterEach(() => queryClient.clear());

it('offers the code for a refused address again, without having it typed anew', async () => {
  storage.set(StorageKeys.ASYNC_ACCESS_TOKEN, 'access');
  storage.set(StorageKeys.ASYNC_REFRESH_TOKEN, 'refresh');
  writeUserJson('cached_user_profile', { user_id: 7, user_email: 'sara@example.com', phone_no: '9120000001' });
  jest.mocked(apiSendProfileOtp).mockResolvedValue({ status: 'success', data: {} });
  jest.mocked(apiUpdateProfileEmail).mockRejectedValue({ status: 400, message: 'The code is not right' });

  const { result, unmount } = await renderHook(useContactChange, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <LanguageProvider>{children}</LanguageProvider>
      </QueryClientProvider>
    ),
  });
  const getEmail = () => result.current.getField('email');
  expect(result.current.getField('phone').value).toBe('09120000001');

  await act(() => getEmail().onEdit?.());
  expect(getEmail().canSendCode).toBe(false);
  await act(() => getEmail().onChange(address));
  await act(() => getEmail().onSendCode());
  await act(() => result.current.sheet.onConfirm('99999'));
  expect(result.current.sheet.isVisible).toBe(false);
  expect(getEmail()).toMatchObject({ value: address, canSendCode: false });

  await act(() => getEmail().onEdit?.());
  expect(getEmail().canSendCode).toBe(true);
  await unmount();
});
