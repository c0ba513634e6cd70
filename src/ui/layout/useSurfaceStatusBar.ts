import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useStatusBar } from '@/core/screen/statusBar';
import { useTheme } from '@/core/theme/theme';

/** Gives the system's status bar the colours of the page each time a tab comes to the front. */
export const useSurfaceStatusBar = () => {
  const { color, theme } = useTheme();
  const { setStatusBar } = useStatusBar();
  const backgroundColor = color.COLOR_SURFACE_100;
  useFocusEffect(
    useCallback(
      () => setStatusBar({ backgroundColor, barStyle: theme === 'dark' ? 'light-content' : 'dark-content' }),
      [setStatusBar, backgroundColor, theme],
    ),
  );
};
