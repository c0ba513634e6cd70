import { act, render } from '@testing-library/react-native';
import { Appearance, AppState, type AppStateStatus, type ColorSchemeName } from 'react-native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';

import { darkPalette, lightPalette } from './palettes';
import { ThemeProvider, useTheme } from './theme';

const key = StorageKeys.ASYNC_SYSTEM_THEME_ENABLE;

let system: ColorSchemeName;
let comeBack: (state: AppStateStatus) => void;
let theme: ReturnType<typeof useTheme>;
const redraws = jest.fn();

const Reader = () => {
  theme = useTheme();
  redraws();
  return null;
};

const start = (stored: string | undefined, scheme: ColorSchemeName) => {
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
  redraws.mockClear();
  jest.spyOn(Appearance, 'getColorScheme').mockImplementation(() => system);
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    comeBack = listener;
    return { remove: () => {} };
  });
});

test.each([
  { stored: undefined, scheme: 'dark', shown: 'light', choice: 'light' },
  { stored: 'auto', scheme: 'dark', shown: 'dark', choice: 'auto' },
  { stored: 'auto', scheme: 'unspecified', shown: 'light', choice: 'auto' },
  { stored: 'dark', scheme: 'light', shown: 'dark', choice: 'dark' },
  { stored: 'sepia', scheme: 'dark', shown: 'light', choice: 'sepia' },
] as const)('starts $shown with $stored stored and a $scheme system', async ({ stored, scheme, shown, choice }) => {
  await start(stored, scheme);
  expect(theme).toMatchObject({
    theme: shown,
    themeType: choice,
    color: shown === 'dark' ? darkPalette : lightPalette,
  });
  expect(storage.get(key)).toBe(choice);
});

test('follows the system only when the app comes back', async () => {
  await start('auto', 'light');
  system = 'dark';
  await act(async () => comeBack('background'));
  expect(theme.theme).toBe('light');
  await act(async () => comeBack('active'));
  expect(theme.theme).toBe('dark');
});

test('a choice is stored and shown at once, and picking it again redraws nothing', async () => {
  await start('light', 'dark');
  await act(async () => theme.toggleTheme('auto'));
  expect([theme.theme, storage.get(key)]).toEqual(['dark', 'auto']);
  await act(async () => theme.toggleTheme('light'));
  expect([theme.theme, storage.get(key)]).toEqual(['light', 'light']);
  const before = redraws.mock.calls.length;
  await act(async () => theme.toggleTheme('light'));
  expect(redraws).toHaveBeenCalledTimes(before);
});

test('the palettes share their names, and screens can append an alpha to the main colours', () => {
  expect(Object.keys(darkPalette)).toEqual(Object.keys(lightPalette));
  for (const palette of [lightPalette, darkPalette]) {
    for (const color of Object.values(palette)) expect(color).toMatch(/^#([\dA-F]{6}){1}([\dA-F]{2})?$/i);
    for (const color of [palette.COLOR_PRIMARY, palette.COLOR_CHART_UP, palette.COLOR_CHART_DOWN]) {
      expect(color).toHaveLength(7);
    }
  }
});
