import { useEffect, useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { biometrics } from '@/platform/biometrics';
import type { BiometricSensor } from '@/platform/biometrics.types';
import { useToast } from '@/ui/toast/toast';

import { appLock, type LockScope } from './appLock';

const readLock = () => ({
  hasPincode: appLock.hasPincode(),
  usesBiometrics: appLock.usesBiometrics(),
  scope: appLock.getScope(),
});

/** The stored lock for the screen that changes it. */
export const useLockSettings = () => {
  const { value } = useTranlator();
  const toast = useToast();
  const [lock, setLock] = useState(readLock);
  const [sensor, setSensor] = useState<BiometricSensor>();
  const refresh = () => setLock(readLock());

  useEffect(() => {
    biometrics.findSensor().then(setSensor, () => {});
  }, []);

  const turnBiometricsOn = async () => {
    const answer = await biometrics
      .recognise({ message: value.biometric_title, cancel: value.cancel })
      .catch(() => 'refused');
    if (answer === 'notEnrolled') {
      toast({ type: 'warning', message: sensor === 'face' ? value.enable_faceid : value.enable_finger });
    }
    if (answer === 'recognised') appLock.setBiometrics(true);
    refresh();
  };

  return {
    ...lock,
    sensor,
    refresh,
    removePincode: () => {
      appLock.removePincode();
      refresh();
    },
    toggleBiometrics: () => {
      if (!lock.usesBiometrics) return turnBiometricsOn();
      appLock.setBiometrics(false);
      return refresh();
    },
    setScope: (scope: LockScope) => {
      appLock.setScope(scope);
      refresh();
    },
  };
};
