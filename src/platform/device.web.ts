import Constants from 'expo-constants';

import type { DeviceFacts } from './device.types';

export const device: DeviceFacts = {
  appVersion: () => Constants.expoConfig?.version ?? '',
  systemName: () => 'Web',
  systemVersion: () => '',
  uniqueId: async () => '',
  name: async () => '',
  totalMemory: () => null,
};
