import { renderHook } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';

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

it('keeps to itself what a broken server says, where that is wanted', async () => {
  const { result } = await renderHook(() => useErrorHandler({ hidesServerFault: true }), { wrapper: LanguageProvider });
  result.current({ status: 500, message: 'SQLSTATE[HY000]' });
  result.current({ status: 422, message: 'The code is wrong' });
  expect(mockToast.mock.calls.flat()).toEqual([
    { type: 'fail', message: 'Server Error' },
    { type: 'fail', message: 'The code is wrong' },
  ]);
});
