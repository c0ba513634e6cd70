import { PermissionsAndroid } from 'react-native';

import type { Rationale } from './permissions.types';

export const askForCamera = async (rationale: Rationale) => {
  const answer = await PermissionsAndroid.request('android.permission.CAMERA', rationale);
  return answer === 'granted';
};
