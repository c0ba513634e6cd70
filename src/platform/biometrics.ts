import {
  authenticateAsync,
  AuthenticationType,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';

import type { Biometrics } from './biometrics.types';

let isAsking = false;

export const biometrics: Biometrics = {
  findSensor: async () => {
    if (!(await hasHardwareAsync())) return undefined;
    const types = await supportedAuthenticationTypesAsync();
    if (!types.length) return undefined;
    return types.every((type) => type === AuthenticationType.FACIAL_RECOGNITION) ? 'face' : 'finger';
  },
  isAsking: () => isAsking,
  recognise: async ({ message, cancel }) => {
    // Android's prompt would answer the same as without a sensor
    if (!(await isEnrolledAsync())) return 'notEnrolled';
    isAsking = true;
    const { success } = await authenticateAsync({
      promptMessage: message,
      cancelLabel: cancel,
      fallbackLabel: '',
      disableDeviceFallback: true,
    }).finally(() => {
      isAsking = false;
    });
    return success ? 'recognised' : 'refused';
  },
};
