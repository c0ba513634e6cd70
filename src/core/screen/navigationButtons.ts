import { useEffect } from 'react';

import { useTheme } from '@/core/theme/theme';
import { type Buttons, setNavigationButtons } from '@/platform/navigationButtons';

const app: { onSurface: Buttons; isLocked: boolean; darkPages: number } = {
  onSurface: 'light',
  isLocked: false,
  darkPages: 0,
};
const apply = () => setNavigationButtons(app.darkPages && !app.isLocked ? 'light' : app.onSurface);

/** Keeps Android's own buttons readable on the app's surface, whatever theme the phone is in. */
export const useNavigationButtons = (isLocked: boolean) => {
  const { theme } = useTheme();
  // Android may have made the window anew, and the library keeps back what it has told the former one
  useEffect(() => setNavigationButtons(app.onSurface === 'light' ? 'dark' : 'light'), []);
  useEffect(() => {
    app.onSurface = theme === 'dark' ? 'light' : 'dark';
    app.isLocked = isLocked;
    apply();
  }, [theme, isLocked]);
};

/** For what is dark in both themes, while it is in front. */
export const useDarkPage = (isInFront = true) =>
  useEffect(() => {
    if (!isInFront) return undefined;
    app.darkPages += 1;
    apply();
    return () => {
      app.darkPages -= 1;
      apply();
    };
  }, [isInFront]);
