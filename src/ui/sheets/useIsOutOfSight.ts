import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

import { useAreLayersKeptClosed } from '../layout/openLayers';

/** Whether the lock, or another page, lies over the page that this is on. */
export const useIsOutOfSight = () => {
  const isLocked = useAreLayersKeptClosed();
  // a sheet that another one holds is on no page of its own
  const navigation = use(NavigationContext);
  const subscribe = (listener: () => void) => {
    const endings = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
    return () => endings.forEach((end) => end?.());
  };
  const isInFront = useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
  return isLocked || !isInFront;
};
