import { StackActions } from '@react-navigation/native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { navigateToBottomTab } from '@/ui/navigation/navigation';
import type { Navigation } from '@/ui/navigation/routes';

/** New people choose a language and see the introduction; everybody else lands on the tabs. */
export const leaveSplash = (navigation: Pick<Navigation, 'dispatch'>) => {
  if (!storage.get(StorageKeys.ASYNC_CHOOSED_LANGUAGE)) navigation.dispatch(StackActions.replace('ChooseLanguage'));
  else if (!storage.get(StorageKeys.ASYNC_HIDDEN_INTRO)) navigation.dispatch(StackActions.replace('Intro'));
  else navigateToBottomTab(navigation);
};
