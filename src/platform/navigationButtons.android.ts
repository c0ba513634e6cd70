import { NavigationBar } from 'expo-navigation-bar';

import type { Buttons } from './navigationButtons';

export const setNavigationButtons = (buttons: Buttons) => {
  try {
    NavigationBar.setStyle(buttons);
  } catch {
    // a phone that can't do it keeps its own colours
  }
};
