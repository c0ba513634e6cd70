/*
 * Runs the contact change hook against a mocked API, with a real query client and a cached
 * profile. Each test plays the user's path through the returned fields and sheet: edit, type, send
 * the code, confirm. They pin down which failures leave the code sheet open, which close it, and
 * what becomes of the typed address.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { queryClient } from '@/data/cache/queryClient';
import { writeUserJson } from '@/data/cache/snapshots';

import { apiGetProfile, apiSendProfileOtp, apiUpdateProfileEmail, apiUpdateProfilePhone } from './api';
import { useContactChange } from './useContactChange';

jest.mock('./api');
// Messages play no part in these tests, so the toast is replaced by a function that does nothing.
jest.mock('@/ui/toast/toast', () => ({ useToast: () => jest.fn() }));

/**
 * Long on purpose of nothing but its characters: it has to come back unchanged in the field after
 * sending.
 */
const address = 'a.person.with.a.long.name@subdomain.example.com';

// The client is a module-wide object, so a profile left in it would leak into the next test.
afterEach(() => queryClient.clear());

/**
 * Sets up a signed-in user. Without the tokens a failure could count as an ended sign-in, which
 * closes the sheet whatever its status. Sending a code succeeds unless a test says otherwise.
 */
const open = async () => {
  storage.set(StorageKeys.ASYNC_ACCESS_TOKEN, 'access');
  storage.set(StorageKeys.ASYNC_REFRESH_TOKEN, 'refresh');
  writeUserJson('cached_user_profile', { user_id: 7, user_email: 'sara@example.com', phone_no: '9120000001' });
  jest.mocked(apiSendProfileOtp).mockResolvedValue({ status: 'success', data: {} });
  return renderHook(useContactChange, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <LanguageProvider>{children}</LanguageProvider>
      </QueryClientProvider>
    ),
  });
};

it('takes a wrong code as often as somebody types one, and keeps the address when they give up', async () => {
  jest.mocked(apiUpdateProfileEmail).mockRejectedValue({ status: 400, message: 'The code is not right' });
  const { result, unmount } = await open();
  const getEmail = () => result.current.getField('email');
  // The profile holds the number without its leading zero; the field shows the local form.
  expect(result.current.getField('phone').value).toBe('09120000001');

  await act(() => getEmail().onEdit?.());
  // Editing alone offers no code, because the address is still the stored one.
  expect(getEmail().canSendCode).toBe(false);
  await act(() => getEmail().onChange(address));
  await act(() => getEmail().onSendCode());
  // A 400 arrives while the sheet is open, so the user may try another code.
  await act(() => result.current.sheet.onConfirm('99999'));
  // Fails only the resend. A 429 would end the change at the first sending, but not once the sheet
  // is open.
  jest.mocked(apiSendProfileOtp).mockRejectedValueOnce({ status: 429, message: 'Too early' });
  await act(() => result.current.sheet.onResend());
  expect(result.current.sheet.isVisible).toBe(true);

  await act(() => result.current.sheet.onClose());
  // Closing the sheet hides it and nothing more, so the address can be sent a code again without
  // retyping.
  expect(getEmail()).toMatchObject({ value: address, canSendCode: true });
  await unmount();
});

it('closes for a new sign-in, and offers the code for the same address afterwards', async () => {
  jest.mocked(apiUpdateProfileEmail).mockRejectedValue({ status: 401, message: '' });
  const { result, unmount } = await open();
  const getEmail = () => result.current.getField('email');
  await act(() => getEmail().onEdit?.());
  await act(() => getEmail().onChange(address));
  await act(() => getEmail().onSendCode());
  await act(() => result.current.sheet.onConfirm('99999'));
  // A 401 ends the change even with the sheet open. The typed address survives, but the offer of a
  // code is withdrawn.
  expect(result.current.sheet.isVisible).toBe(false);
  expect(getEmail()).toMatchObject({ value: address, canSendCode: false });

  // Editing again finds an address that is valid and differs from the stored one, which restores
  // the offer.
  await act(() => getEmail().onEdit?.());
  expect(getEmail().canSendCode).toBe(true);
  await unmount();
});

it.each([
  ['is known by the profile', '9125556677', { isVisible: false, left: 120 }],
  ['has a new one sent at once', '9120000001', { isVisible: true, left: 0 }],
])('a code whose answer got lost %s', async (_outcome, phone_no, sheet) => {
  // The first confirmation loses its answer and the profile can't be fetched either, so the
  // outcome stays unknown. The second try of the same code is refused with 400, and this time the
  // profile answers.
  jest.mocked(apiGetProfile).mockRejectedValueOnce({ status: 0, message: '' });
  jest.mocked(apiGetProfile).mockResolvedValue({ data: { user_id: 7, phone_no }, meta: undefined });
  jest.mocked(apiUpdateProfilePhone).mockRejectedValueOnce({ status: 0, message: '' });
  jest.mocked(apiUpdateProfilePhone).mockRejectedValueOnce({ status: 400, message: 'The code is not right' });
  const { result, unmount } = await open();
  const getPhone = () => result.current.getField('phone');

  await act(() => getPhone().onEdit?.());
  await act(() => getPhone().onChange('+98 912 555 6677'));
  await act(() => getPhone().onSendCode());
  // Cleaning turns +98 912 555 6677 into 09125556677 before the code is sent.
  expect(result.current.sheet).toMatchObject({ address: '09125556677', isVisible: true, left: 120 });
  await act(() => result.current.sheet.onConfirm('12345'));
  expect(result.current.sheet).toMatchObject({ isVisible: true, left: 120 });
  await act(() => result.current.sheet.onConfirm('12345'));
  // If the profile has the new number, the first try had worked and the sheet closes with the
  // countdown untouched at 120. If it still has the old one, the code is used up: the sheet stays
  // and the countdown is stopped at 0.
  expect(result.current.sheet).toMatchObject(sheet);
  expect(getPhone().value).toBe('09125556677');
  await unmount();
});
