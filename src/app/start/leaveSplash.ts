import { StackActions } from '@react-navigation/native';

import { storage } from '@/core/storage/storage';
import { StorageKeys } from '@/core/storage/storageKeys';
import { navigateToBottomTab } from '@/ui/navigation/navigation';
import type { Navigation, Routes } from '@/ui/navigation/routes';

const hasLanguage = () => Boolean(storage.get(StorageKeys.ASYNC_CHOOSED_LANGUAGE));
const hasSeenIntro = () => Boolean(storage.get(StorageKeys.ASYNC_HIDDEN_INTRO));

/** Whoever has been through the first run starts on the tabs at once: drawing the start page first costs a tenth of the start. */
export const getFirstPage = (): keyof Routes => (hasLanguage() && hasSeenIntro() ? 'BottomTabs' : 'Splash');

/** New people choose a language and see the introduction; everybody else lands on the tabs. */
export const leaveSplash = (navigation: Pick<Navigation, 'dispatch'>) => {
  if (!hasLanguage()) navigation.dispatch(StackActions.replace('ChooseLanguage'));
  else if (!hasSeenIntro()) navigation.dispatch(StackActions.replace('Intro'));
  else navigateToBottomTab(navigation);
};
