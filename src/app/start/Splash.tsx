import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { useDarkPage } from '@/core/screen/navigationButtons';
import { useStatusBar } from '@/core/screen/statusBar';
import { useTheme } from '@/core/theme/theme';
import { captureAppLifecycleError } from '@/data/lifecycleReports';
import { Icons } from '@/ui/icons/Icons';
import { sharedStyles } from '@/ui/layout/Container';

import { leaveSplash } from './leaveSplash';

const SECOND_TRY = 1500;

/** The first page of the first run: it sends people on at once. */
export const Splash = () => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const background = color.SPLASH_BACKGROUND_COLOR;
  const { setStatusBar } = useStatusBar();
  useDarkPage();

  const leave = useEffectEvent(() => {
    try {
      leaveSplash(navigation);
    } catch (error) {
      captureAppLifecycleError('splash.navigation', error);
      return false;
    }
    return true;
  });

  useEffect(() => {
    setStatusBar({ backgroundColor: background, barStyle: 'light-content' });
    if (leave()) return undefined;
    const timer = setTimeout(() => leave(), SECOND_TRY);
    return () => clearTimeout(timer);
  }, [background, setStatusBar]);

  return (
    <View style={[sharedStyles.splash, { backgroundColor: background }]}>
      <Icons.LogoIcon width={92} height={92} fill={color.COLOR_TEXT_ON} />
    </View>
  );
};
