import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useNavigationButtons } from '@/core/screen/navigationButtons';
import { CustomStatusBar } from '@/core/screen/statusBar';
import { useTheme } from '@/core/theme/theme';
import { Inert } from '@/platform/Inert';
import { navigationRef } from '@/ui/navigation/navigationRef';
import { useHasOpenSheet } from '@/ui/sheets/openSheets';

import { browserHistory } from './browserHistory';
import { allowNextLink } from './links/deepLinks';
import { useDeepLinks } from './links/useDeepLinks';
import { LockLayer } from './lock/LockLayer';
import { useAppLock } from './lock/useAppLock';
import { MainStack } from './MainStack';
import { usePushRegistration } from './push/usePushRegistration';
import { hideNativeSplashOnce } from './start/hideBootSplash';
import { warmUpCaches } from './start/warmUpCaches';
import { ResetModal } from './update/ResetModal';
import { UpdateModal } from './update/UpdateModal';
import { useSessionCheck } from './update/useSessionCheck';
import { useUpdatePrompt } from './update/useUpdatePrompt';
import { useAppState } from './useAppState';
import { useForegroundTask } from './useForegroundTask';

const handleNavigation = () => hideNativeSplashOnce(navigationRef.getCurrentRoute()?.name);

const useNavigationTheme = () => {
  const { color, theme } = useTheme();
  const base = theme === 'dark' ? DarkTheme : DefaultTheme;
  const surface = color.COLOR_SURFACE_100;
  return { ...base, colors: { ...base.colors, background: surface, card: surface } };
};

/** The pages, and above them the lock and the two prompts of the app itself. */
export const AppNavigator = () => {
  const theme = useNavigationTheme();
  const { isLocked, checkAppLock, onUnlock } = useAppLock();
  const { update, closeUpdate } = useUpdatePrompt();
  const { needsReset, resetSession } = useSessionCheck();
  const hasOpenSheet = useHasOpenSheet();
  const checkPushTokenRegistration = usePushRegistration();
  const runForegroundTask = useForegroundTask(checkPushTokenRegistration);

  useEffect(() => void warmUpCaches(), []);
  useDeepLinks();
  useNavigationButtons(isLocked);
  const leaveApp = () => {
    checkAppLock();
    allowNextLink();
  };
  useAppState({ onLeave: leaveApp, onReturn: runForegroundTask });

  return (
    <View style={[styles.full, { backgroundColor: theme.colors.background }]}>
      <NavigationContainer
        ref={navigationRef}
        theme={theme}
        linking={browserHistory}
        documentTitle={{ enabled: false }}
        onReady={handleNavigation}
        onStateChange={handleNavigation}
      >
        <Inert when={update !== undefined || needsReset}>
          <Inert when={isLocked || hasOpenSheet}>
            <CustomStatusBar />
            <MainStack />
          </Inert>
          {isLocked && <LockLayer onUnlock={onUnlock} />}
        </Inert>
        {update && <UpdateModal data={update} onClose={closeUpdate} />}
        {needsReset && !update && <ResetModal onClose={resetSession} />}
      </NavigationContainer>
    </View>
  );
};

const styles = StyleSheet.create({ full: { flex: 1 } });
