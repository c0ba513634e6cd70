import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { keyValue } from '@/platform/keyValue';
import { getPortfolioWidget } from '@/platform/portfolioWidget';

import { ensureLegacyPortfolioWidgetAuth } from './tokens';

jest.mock('@/platform/portfolioWidget', () => ({ getPortfolioWidget: jest.fn() }));
jest.mock('@/core/storage/encryption', () => ({
  ...jest.requireActual('@/core/storage/encryption'),
  decrypt: () => {
    throw new Error('The keystore fails');
  },
}));

test('the widget of a guest is signed out, not that of a user whose sign-in the keystore keeps back', async () => {
  const clearAuth = jest.fn(async () => {});
  jest.mocked(getPortfolioWidget).mockReturnValue({ clearAuth });
  keyValue.set(StorageKeys.ASYNC_ACCESS_TOKEN, 'unreadable');
  await ensureLegacyPortfolioWidgetAuth();
  expect(clearAuth).not.toHaveBeenCalled();

  storage.remove(StorageKeys.ASYNC_ACCESS_TOKEN);
  await ensureLegacyPortfolioWidgetAuth();
  expect(clearAuth).toHaveBeenCalledTimes(1);
});
