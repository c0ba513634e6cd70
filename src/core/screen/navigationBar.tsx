import { useTheme } from '@/core/theme/theme';
import { NavigationBar } from '@/platform/NavigationBar';

/** Makes Android's buttons readable on the app's surface, whatever theme the phone is in. */
export const SurfaceNavigationBar = () => <NavigationBar buttons={useTheme().theme === 'dark' ? 'light' : 'dark'} />;
