import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { biometrics } from '@/platform/biometrics';

import { appLock } from './appLock';

/** Asks for face or finger, once by itself and again whenever the returned function is called. */
export const useBiometricAttempt = (onRecognised: () => void) => {
  const { value } = useTranlator();

  const attempt = async () => {
    if (!appLock.usesBiometrics()) return;
    // a refused or failing prompt leaves the keypad
    const answer = await biometrics
      .recognise({ message: value.biometric_title, cancel: value.cancel })
      .catch(() => 'refused');
    if (answer === 'recognised') onRecognised();
  };

  const firstAttempt = useEffectEvent(() => void attempt());
  useEffect(() => {
    if (AppState.currentState === 'active') {
      firstAttempt();
      return undefined;
    }
    // mounted while the user leaves: the phone would refuse the prompt now
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      firstAttempt();
    });
    return () => subscription.remove();
  }, []);

  return attempt;
};
