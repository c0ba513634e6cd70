import {
  authenticateAsync,
  AuthenticationType,
  hasHardwareAsync,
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
    isAsking = true;
    const answer = await authenticateAsync({
      promptMessage: message,
      cancelLabel: cancel,
      fallbackLabel: '',
      disableDeviceFallback: true,
    }).finally(() => {
      isAsking = false;
    });
    if (answer.success) return 'recognised';
    return answer.error === 'not_enrolled' ? 'notEnrolled' : 'refused';
  },
};
