import { createContext, use } from 'react';

import { openUniversalUrl } from '@/core/utils/links';
import { navigate } from '@/ui/navigation/navigation';

/** Closes the drawer; its parts find it here. */
export const CloseDrawerContext = createContext(() => {});

/** Whatever leaves the menu closes it first. */
export const useMenuNavigation = () => {
  const closeDrawer = use(CloseDrawerContext);
  const openPage: typeof navigate = (name, params) => {
    closeDrawer();
    navigate(name, params);
  };
  const openLink = (url: string) => {
    closeDrawer();
    void openUniversalUrl(url);
  };
  return { openPage, openLink };
};
