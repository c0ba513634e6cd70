/*
 * Renders ThemeProvider around a small reader and checks which theme it gives out, what it stores
 * and when it makes its readers draw again. The system's scheme and the app's state changes are
 * faked, so a test sets system, fires comeBack and looks at the latest record. The last test
 * checks the palettes themselves.
 */
import { act, render } from '@testing-library/react-native';
import { Appearance, AppState, type AppStateStatus, type ColorSchemeName } from 'react-native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';

import { darkPalette, lightPalette } from './palettes';
import { ThemeProvider, useTheme } from './theme';

const key = StorageKeys.ASYNC_SYSTEM_THEME_ENABLE;

let system: ColorSchemeName | null;
/**
 * Holds the listener the provider registers, so a test can play the app's move to the background
 * or back.
 */
let comeBack: (state: AppStateStatus) => void;

/**
 * Records the theme at every drawing of Reader: the last call is the current theme, the number of
 * calls counts the drawings.
 */
const redraw = jest.fn<void, [ReturnType<typeof useTheme>]>();
const getTheme = () => redraw.mock.lastCall![0];

const Reader = () => {
  redraw(useTheme());
  return null;
};

const start = (stored: string | undefined, scheme: ColorSchemeName | null) => {
  // Scheme and stored choice must be in place before rendering, since the provider works out its
  // first state from them.
  system = scheme;
  if (stored) storage.set(key, stored);
  else storage.remove(key);
  return render(
    <ThemeProvider>
      <Reader />
    </ThemeProvider>,
  );
};

beforeEach(() => {
  redraw.mockClear();
  jest.spyOn(Appearance, 'getColorScheme').mockImplementation(() => system);
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    comeBack = listener;
    return { remove: () => {} };
  });
});

test.each([
  { stored: undefined, scheme: 'dark', shown: 'light', choice: 'light' },
  { stored: 'auto', scheme: 'dark', shown: 'dark', choice: 'auto' },
  { stored: 'auto', scheme: null, shown: 'light', choice: 'auto' },
  { stored: 'dark', scheme: 'light', shown: 'dark', choice: 'dark' },
  { stored: 'sepia', scheme: 'dark', shown: 'light', choice: 'sepia' },
] as const)('starts $shown with $stored stored and a $scheme system', async ({ stored, scheme, shown, choice }) => {
  await start(stored, scheme);
  expect(getTheme()).toMatchObject({
    theme: shown,
    themeType: choice,
    color: shown === 'dark' ? darkPalette : lightPalette,
  });
  // With nothing stored, "light" has been written; an unknown text such as "sepia" is shown as
  // light but left as it was.
  expect(storage.get(key)).toBe(choice);
});

test('follows the system only when the app comes back', async () => {
  await start('auto', 'light');
  system = 'dark';
  // The system is dark by now, but going to the background must not switch the theme.
  await act(async () => comeBack('background'));
  expect(getTheme().theme).toBe('light');
  await act(async () => comeBack('active'));
  expect(getTheme().theme).toBe('dark');
});

test('a choice is stored and shown at once, and picking it again redraws nothing', async () => {
  await start('light', 'dark');
  await act(async () => getTheme().toggleTheme('auto'));
  expect([getTheme().theme, storage.get(key)]).toEqual(['dark', 'auto']);
  await act(async () => getTheme().toggleTheme('light'));
  expect([getTheme().theme, storage.get(key)]).toEqual(['light', 'light']);
  const before = redraw.mock.calls.length;
  // The provider gets a new state object, yet theme and themeType are equal, so the memoized
  // record stays the same and Reader is not drawn.
  await act(async () => getTheme().toggleTheme('light'));
  expect(redraw).toHaveBeenCalledTimes(before);
});

test('the palettes share their names, and screens can append an alpha to the main colours', () => {
  // Compares the order of the names too, not just the set.
  expect(Object.keys(darkPalette)).toEqual(Object.keys(lightPalette));
  for (const palette of [lightPalette, darkPalette]) {
    for (const color of Object.values(palette)) expect(color).toMatch(/^#[\dA-F]{6}([\dA-F]{2})?$/i);
    for (const color of [palette.COLOR_PRIMARY, palette.COLOR_CHART_UP, palette.COLOR_CHART_DOWN]) {
      // "#" and six digits: a screen that appends two more gets a valid colour with alpha, which
      // an eight-digit colour would not allow.
      expect(color).toHaveLength(7);
    }
  }
});
