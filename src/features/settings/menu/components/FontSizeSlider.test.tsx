/*
 * Checks that a touch near either end of the slider picks the size by reading direction.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { LanguageProvider } from '@/core/language/language';
import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { ThemeProvider } from '@/core/theme/theme';

import { FontSizeSlider } from './FontSizeSlider';

// At 110 the nearest stop is the last, (110 - 11) / 46.5 ≈ 2.1, which is size 3 in English but 1
// in Farsi.
test.each([
  ['en', 110, 3],
  ['en', 5, 1],
  ['fa', 110, 1],
  ['fa', 5, 3],
])('in the language "%s" a touch at %d sets size %d', async (language, locationX, now) => {
  // Keeps the delayed change of the app's setting from firing.
  jest.useFakeTimers();
  storage.set(StorageKeys.ASYNC_CHOOSED_LANGUAGE, language);
  await render(
    <LanguageProvider>
      <FontSizeSlider />
    </LanguageProvider>,
    { wrapper: ThemeProvider },
  );
  const slider = screen.getByRole('adjustable');
  await fireEvent(slider, 'responderGrant', { nativeEvent: { locationX } });
  expect(slider).toHaveAccessibilityValue({ now });
});
