import { createContext, type ReactNode, use, useMemo, useReducer } from 'react';
import { StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { darkPalette } from '@/core/theme/palettes';
import { useTheme } from '@/core/theme/theme';

type StatusBarState = {
  /** The colour behind the system's icons; empty for the surface colour. */
  backgroundColor: string;
  /** "light-content" draws light icons; empty for those that are readable on the surface colour. */
  barStyle: 'light-content' | 'dark-content' | '';
};

type StatusBarUpdate = StatusBarState | ((current: StatusBarState) => StatusBarState);

type StatusBarValue = { statusBar: StatusBarState; setStatusBar: (next: StatusBarUpdate) => void };

export const StatusContext = createContext<StatusBarValue | undefined>(undefined);

const splash: StatusBarState = {
  backgroundColor: darkPalette.SPLASH_BACKGROUND_COLOR,
  barStyle: 'light-content',
};

// screens set their colours on every focus: equal values keep the record, so nothing redraws
const update = (current: StatusBarState, next: StatusBarUpdate) => {
  const wanted = typeof next === 'function' ? next(current) : next;
  const same = wanted.backgroundColor === current.backgroundColor && wanted.barStyle === current.barStyle;
  return same ? current : wanted;
};

export const StatusProvider = ({ children }: { children: ReactNode }) => {
  const [statusBar, setStatusBar] = useReducer(update, splash);
  const value = useMemo(() => ({ statusBar, setStatusBar }), [statusBar]);
  return <StatusContext value={value}>{children}</StatusContext>;
};

export const useStatusBar = () => {
  const value = use(StatusContext);
  if (!value) throw new Error('useStatusBar must be used within a StatusProvider');
  return value;
};

/** What the screens have set, in the theme of the moment. */
export const useStatusBarLook = () => {
  const { color, theme } = useTheme();
  const { statusBar } = useStatusBar();
  return {
    backgroundColor: statusBar.backgroundColor || color.COLOR_SURFACE_100,
    barStyle: statusBar.barStyle || (theme === 'dark' ? 'light-content' : 'dark-content'),
  } as const;
};

/** The strip behind the system's status bar. */
export const CustomStatusBar = () => {
  const { top } = useSafeAreaInsets();
  const { backgroundColor, barStyle } = useStatusBarLook();
  return (
    <View style={{ height: top, backgroundColor }}>
      <StatusBar animated={false} barStyle={barStyle} />
    </View>
  );
};
