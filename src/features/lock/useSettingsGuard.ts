import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { isAway } from '@/platform/away';

import { appLock } from './appLock';

/** Whoever comes back to the app may be somebody else. The lock of the whole app asks them itself. */
const isDueOnReturn = () => appLock.hasPincode() && appLock.getScope() === 'portfolio';

/** Whether the security settings are covered until somebody types the PIN. */
export const useSettingsGuard = () => {
  const [isGuarded, setIsGuarded] = useState(appLock.hasPincode);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (next) => {
      if (isAway(next) && isDueOnReturn()) setIsGuarded(true);
    });
    return () => subscription.remove();
  }, []);
  // the keypad asks for a finger or face as soon as it is there
  const isAsking = useIsFocused() && isGuarded;
  return { isGuarded, isAsking, open: () => setIsGuarded(false) };
};
