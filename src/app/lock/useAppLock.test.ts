/*
 * Runs the lock hook against the real storage and the real registry of open layers, with a mock
 * function as the layer's `onBack`. The lock type in storage decides whether the hook locks, and
 * the number of `onBack` calls shows when the lock closes a layer.
 */
import { act, renderHook } from '@testing-library/react-native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { logOutFunction } from '@/data/session/logout';
import { useOpenLayer } from '@/ui/layout/openLayers';

import { useAppLock } from './useAppLock';

it('locks when the user leaves the app, and closes what lies above the screens', async () => {
  const closeSheet = jest.fn();
  const { result } = await renderHook(() => {
    useOpenLayer({ open: true, onBack: closeSheet });
    return useAppLock();
  });
  // This type locks less than the whole app, so the check must leave both the app and the sheet
  // alone.
  storage.set(StorageKeys.ASYNC_LOCK_TYPE, 'portfolio');
  await act(() => result.current.checkAppLock());
  expect(result.current.isLocked).toBe(false);
  expect(closeSheet).not.toHaveBeenCalled();

  storage.set(StorageKeys.ASYNC_LOCK_TYPE, 'entire');
  await act(() => result.current.checkAppLock());
  expect(result.current.isLocked).toBe(true);
  expect(closeSheet).toHaveBeenCalledTimes(1);
});

it('closes what opens only after the lock has come, and nothing once the app is unlocked', async () => {
  const closeSheet = jest.fn();
  storage.set(StorageKeys.ASYNC_LOCK_TYPE, 'entire');
  const { result, rerender } = await renderHook(
    ({ open }: { open: boolean }) => {
      useOpenLayer({ open, onBack: closeSheet });
      return useAppLock();
    },
    { initialProps: { open: false } },
  );
  await rerender({ open: true });
  expect(closeSheet).toHaveBeenCalledTimes(1);

  // The mock closes nothing by itself, so the layer is taken away by hand before the unlock.
  // Opened again, it must leave the count at 1.
  await rerender({ open: false });
  await act(() => result.current.onUnlock(true));
  await rerender({ open: true });
  expect(closeSheet).toHaveBeenCalledTimes(1);
});

it('opens when the sign-in ends behind it, and the PIN with it', async () => {
  ['access_token', 'refresh_token', 'pincode'].forEach((key) => storage.set(key, '1234'));
  storage.set(StorageKeys.ASYNC_LOCK_TYPE, 'entire');
  const { result } = await renderHook(useAppLock);
  expect(result.current.isLocked).toBe(true);
  // Nobody calls `checkAppLock` or `onUnlock` here: the lock opens only because the hook sees the
  // sign-in end and finds no whole-app lock in storage.
  await act(() => logOutFunction());
  expect(result.current.isLocked).toBe(false);
});
