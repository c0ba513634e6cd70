import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { useTheme } from '@/core/theme/theme';
import { navigateToBottomTab } from '@/ui/navigation/navigation';

export const Splash = () => {
  const navigation = useNavigation();
  const { color } = useTheme();
  useEffect(() => {
    if (!storage.get(StorageKeys.ASYNC_CHOOSED_LANGUAGE)) navigation.dispatch(StackActions.replace('ChooseLanguage'));
    else if (storage.get(StorageKeys.ASYNC_HIDDEN_INTRO)) navigateToBottomTab(navigation);
    else navigation.dispatch(StackActions.replace('Intro'));
  }, [navigation]);
  return <View style={{ flex: 1, backgroundColor: color.SPLASH_BACKGROUND_COLOR }} />;
};
