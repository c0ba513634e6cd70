import { createContext, type ReactNode, use, useEffect, useMemo, useState } from 'react';
import { Appearance, AppState } from 'react-native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';

import { darkPalette, lightPalette, type Palette } from './palettes';

type ThemeName = 'light' | 'dark';
type ThemeChoice = ThemeName | 'auto';

type Theme = {
  color: Palette;
  theme: ThemeName;
  /** What the user chose, or whatever text the store held. */
  themeType: string;
  toggleTheme: (choice: ThemeChoice) => void;
};

const ThemeContext = createContext({} as Theme);

const readChoice = () => storage.get(StorageKeys.ASYNC_SYSTEM_THEME_ENABLE);
const writeChoice = (choice: ThemeChoice) => storage.set(StorageKeys.ASYNC_SYSTEM_THEME_ENABLE, choice);

const resolveTheme = (choice: string) => {
  const name = choice === 'auto' ? Appearance.getColorScheme() : choice;
  return { theme: name === 'dark' ? 'dark' : 'light', themeType: choice } as const;
};

const restoreTheme = () => {
  const choice = readChoice();
  if (choice) return resolveTheme(choice);
  writeChoice('light');
  return resolveTheme('light');
};

export const ThemeProvider = ({ children }: { children: ReactNode }) => {
  const [{ theme, themeType }, setState] = useState(restoreTheme);

  useEffect(() => {
    // the system's scheme is followed only when the app comes back, never under the user's eyes
    const subscription = AppState.addEventListener('change', (appState) => {
      if (appState === 'active' && readChoice() === 'auto') setState(resolveTheme('auto'));
    });
    return () => subscription.remove();
  }, []);

  // everything on screen reads this record: it may change only together with the theme
  const value = useMemo<Theme>(
    () => ({
      color: theme === 'dark' ? darkPalette : lightPalette,
      theme,
      themeType,
      toggleTheme: (choice) => {
        writeChoice(choice);
        setState(resolveTheme(choice));
      },
    }),
    [theme, themeType],
  );
  return <ThemeContext value={value}>{children}</ThemeContext>;
};

export const useTheme = () => use(ThemeContext);
