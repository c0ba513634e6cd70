import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { View } from 'react-native';

import { CustomStatusBar } from '@/core/screen/statusBar';
import { useTheme } from '@/core/theme/theme';
import { navigationRef } from '@/ui/navigation/navigation';

import { MainStack } from './MainStack';

export const AppNavigator = () => {
  const { color, theme } = useTheme();
  const base = theme === 'dark' ? DarkTheme : DefaultTheme;
  const surface = color.COLOR_SURFACE_100;
  const colors = { ...base.colors, background: surface, card: surface };
  return (
    <View style={{ flex: 1, backgroundColor: surface }}>
      <NavigationContainer ref={navigationRef} theme={{ ...base, colors }}>
        <CustomStatusBar />
        <MainStack />
      </NavigationContainer>
    </View>
  );
};
