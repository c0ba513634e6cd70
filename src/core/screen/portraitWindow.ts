import { Dimensions } from 'react-native';

type Size = { width: number; height: number };

/** The size that the window has when the phone is held upright, however it is held now. */
export const getPortraitWindow = (
  window: Size = Dimensions.get('window'),
  screen: Size = Dimensions.get('screen'),
): Size => {
  if (window.width <= window.height) return { width: window.width, height: window.height };
  const shorterSide = Math.min(screen.width, screen.height);
  const width = Math.max(shorterSide, window.height);
  return { width, height: window.width + window.height - width };
};
