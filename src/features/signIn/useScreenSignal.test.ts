/*
 * Takes two signals from one mounted screen and checks that the earlier one ends too, not just the
 * latest.
 */
import { renderHook } from '@testing-library/react-native';

import { useScreenSignal } from './useScreenSignal';

test('every request of a screen ends with it', async () => {
  const { result, unmount } = await renderHook(useScreenSignal);
  const [verification, newCode] = [result.current(), result.current()];
  // Without this, a signal aborted from the start would pass.
  expect(newCode?.aborted).toBe(false);
  await unmount();
  expect([verification?.aborted, newCode?.aborted]).toEqual([true, true]);
});
