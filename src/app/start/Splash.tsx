import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { useStatusBar } from '@/core/screen/statusBar';
import { useTheme } from '@/core/theme/theme';
import { captureAppLifecycleError } from '@/data/lifecycleReports';
import { Icons } from '@/ui/icons/Icons';
import { sharedStyles } from '@/ui/layout/Container';

import { leaveSplash } from './leaveSplash';
import { warmUpCaches } from './warmUpCaches';

const SECOND_TRY = 1500;

/** The first page: it sends people on at once, and asks for what they will see first. */
export const Splash = () => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { setStatusBar } = useStatusBar();

  const leave = useEffectEvent(() => {
    try {
      leaveSplash(navigation);
      return true;
    } catch (error) {
      captureAppLifecycleError('splash.navigation', error);
      return false;
    }
  });
  const start = useEffectEvent(() => {
    setStatusBar({ backgroundColor: color.SPLASH_BACKGROUND_COLOR, barStyle: 'light-content' });
    const hasLeft = leave();
    void warmUpCaches();
    return hasLeft;
  });

  useEffect(() => {
    if (start()) return undefined;
    const timer = setTimeout(() => leave(), SECOND_TRY);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={[sharedStyles.splash, { backgroundColor: color.SPLASH_BACKGROUND_COLOR }]}>
      <Icons.LogoIcon width={92} height={92} fill={color.COLOR_TEXT_ON} />
    </View>
  );
};
