import { renderHook } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';

import { useErrorHandler } from './useErrorHandler';

const mockToast = jest.fn();
jest.mock('./toast', () => ({ useToast: () => mockToast }));

it.each([
  [{ status: 401, message: '' }, [{ type: 'fail', message: 'Server Error' }]],
  [{ status: 422, message: 'The code is wrong' }, [{ type: 'fail', message: 'The code is wrong' }]],
  [{ status: 0, message: '' }, [{ type: 'warning', message: 'Network Error' }]],
  [{ status: -2, message: 'Unexpected response status: error' }, [{ type: 'fail', message: 'Server Error' }]],
  [{ status: undefined, message: '' }, [{ type: 'fail', message: 'Server Error' }]],
  [{ message: 'Own words' }, [{ type: 'fail', message: 'Own words' }]],
  [new Error('Invalid reply'), [{ type: 'fail', message: 'Server Error' }]],
  [{ status: -1, message: 'canceled' }, []],
])('tells the user of %j in a toast, or not at all', async (failure, toasts) => {
  storage.set(StorageKeys.ASYNC_CHOOSED_LANGUAGE, 'en');
  mockToast.mockClear();
  const { result } = await renderHook(useErrorHandler, { wrapper: LanguageProvider });
  result.current(failure);
  expect(mockToast.mock.calls.flat()).toEqual(toasts);
});
