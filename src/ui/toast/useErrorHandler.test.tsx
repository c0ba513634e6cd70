import { NavigationContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { LanguageProvider } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { UnknownOutcome } from '@/data/publishing/lostAnswer';

import { useErrorHandler } from './useErrorHandler';

const mockToast = jest.fn();
jest.mock('./toast', () => ({ useToast: () => mockToast }));

beforeEach(() => {
  storage.set(StorageKeys.ASYNC_CHOOSED_LANGUAGE, 'en');
  storage.set(StorageKeys.ASYNC_ACCESS_TOKEN, 'token');
  storage.set(StorageKeys.ASYNC_REFRESH_TOKEN, 'token');
  mockToast.mockClear();
});

it.each([
  [{ status: 503, message: '' }, [{ type: 'fail', message: 'Server Error' }]],
  [{ status: 422, message: 'The code is wrong' }, [{ type: 'fail', message: 'The code is wrong' }]],
  [{ status: 0, message: '' }, [{ type: 'warning', message: 'Network Error' }]],
  [{ status: -2, message: 'Unexpected response status: error' }, [{ type: 'fail', message: 'Server Error' }]],
  [{ status: undefined, message: '' }, [{ type: 'fail', message: 'Server Error' }]],
  [{ message: 'Own words' }, [{ type: 'fail', message: 'Own words' }]],
  [new Error('Invalid reply'), [{ type: 'fail', message: 'Server Error' }]],
  [{ status: -1, message: 'canceled' }, []],
])('tells the user of %j in a toast, or not at all', async (failure, toasts) => {
  const { result } = await renderHook(useErrorHandler, { wrapper: LanguageProvider });
  result.current(failure);
  expect(mockToast.mock.calls.flat()).toEqual(toasts);
});

const refusal = { status: 401, message: '' };
const offer = { type: 'fail', message: 'Please log in again', buttonText: 'Log in' };

it.each([
  ['refuses the request', refusal, 'token', {}, offer],
  ['cancels it', { status: -1, message: 'canceled' }, '', {}, offer],
  ['is only beginning', refusal, '', { isSigningIn: true }, { type: 'fail', message: 'Server Error' }],
])('leads to a new sign-in when the end of the old one %s', async (_how, failure, token, options, toast) => {
  storage.set(StorageKeys.ASYNC_ACCESS_TOKEN, token);
  const { result } = await renderHook(() => useErrorHandler(options), { wrapper: LanguageProvider });
  result.current(failure);
  expect(mockToast.mock.calls).toEqual([[expect.objectContaining(toast)]]);
});

it.each([
  [{ status: 0, message: '' }, true, 'Network Error'],
  [{ status: 0, message: '' }, false, 'Price alert for Bitcoin: Network Error'],
  [{ status: 422, message: 'Too late' }, false, 'Price alert for Bitcoin was not deleted: Too late'],
  [refusal, false, 'Price alert for Bitcoin was not deleted: Please log in again'],
  [new UnknownOutcome(), false, 'Price alert for Bitcoin: We could not find out'],
])('says what %j is about when another page is in front (%s)', async (failure, isFocused, message) => {
  const page = { isFocused: () => isFocused } as ComponentProps<typeof NavigationContext>['value'];
  const { result } = await renderHook(useErrorHandler, {
    wrapper: ({ children }) => (
      <NavigationContext value={page}>
        <LanguageProvider>{children}</LanguageProvider>
      </NavigationContext>
    ),
  });
  result.current(failure, { subject: 'Price alert for Bitcoin', task: 'deleted' });
  expect(mockToast.mock.calls).toEqual([[expect.objectContaining({ message: expect.stringContaining(message) })]]);
});

it('keeps to itself what a broken server says, where that is wanted', async () => {
  const { result } = await renderHook(() => useErrorHandler({ hidesServerFault: true }), { wrapper: LanguageProvider });
  result.current({ status: 500, message: 'SQLSTATE[HY000]' });
  result.current({ status: 422, message: 'The code is wrong' });
  expect(mockToast.mock.calls.flat()).toEqual([
    { type: 'fail', message: 'Server Error' },
    { type: 'fail', message: 'The code is wrong' },
  ]);
});
