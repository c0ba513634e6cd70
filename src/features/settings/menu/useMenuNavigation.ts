import { CommonActions, useNavigation } from '@react-navigation/native';
import { createContext, use } from 'react';

import { openUniversalUrl } from '@/core/utils/links';
import type { Routes } from '@/ui/navigation/routes';

/** Closes the drawer; its parts find it here. */
export const CloseDrawerContext = createContext(() => {});

/** Whatever leaves the menu closes it first. */
export const useMenuNavigation = () => {
  const navigation = useNavigation();
  const closeDrawer = use(CloseDrawerContext);
  const openPage = <Name extends keyof Routes>(name: Name, params?: Routes[Name]) => {
    closeDrawer();
    navigation.dispatch(CommonActions.navigate(name, params));
  };
  const openLink = (url: string) => {
    closeDrawer();
    void openUniversalUrl(url);
  };
  return { openPage, openLink };
};
