import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

import type { DeviceFacts } from './device.types';

export const device: DeviceFacts = {
  appVersion: () => Application.nativeApplicationVersion ?? '',
  systemName: () => Device.osName ?? '',
  systemVersion: () => Device.osVersion ?? '',
  uniqueId: async () =>
    (Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? '',
  name: async () => Device.deviceName ?? '',
  totalMemory: () => Device.totalMemory,
};
