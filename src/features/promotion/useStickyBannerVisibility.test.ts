/*
 * Checks when the strip hides after a failed picture or a dismissal, and when it may return.
 */
import { act, renderHook } from '@testing-library/react-native';

import { readStickyBanner, type StickyBanner } from './models';
import { useStickyBannerVisibility } from './useStickyBannerVisibility';

const first = readStickyBanner({ is_gif: true, gif: 'https://a.test/1.gif' });
const second = readStickyBanner({ is_gif: true, gif: 'https://a.test/2.gif' });

const show = (banner?: StickyBanner | null) => renderHook(useStickyBannerVisibility, { initialProps: banner });

// The failure is remembered by address. Neither an empty banner in between nor a copy of the first
// one brings it back; the second picture clears the memory, so the first is shown again.
test('a picture that failed stays away until another one has come', async () => {
  const { result, rerender } = await show(first);
  expect(result.current.visible).toBe(true);
  await act(async () => result.current.onImageError());
  expect(result.current.visible).toBe(false);

  await rerender(null);
  await rerender({ ...first });
  expect(result.current.visible).toBe(false);

  await rerender(second);
  expect(result.current.visible).toBe(true);
  await rerender(first);
  expect(result.current.visible).toBe(true);
});

// Dismissal sets a variable of the module that nothing here resets, so a test placed after this
// one would start with a closed strip.
test('a closed strip stays closed for every banner and wherever it is drawn', async () => {
  const { result, rerender } = await show(first);
  await act(async () => result.current.dismiss());
  await rerender(second);
  expect(result.current.visible).toBe(false);
  // A second hook instance takes its initial state from that variable.
  expect((await show(second)).result.current.visible).toBe(false);
});
