import type { AppStateStatus } from 'react-native';

import { biometrics } from './biometrics';

/** iPhones count their own prompt for a face or finger as leaving the app, but only as "inactive". */
export const isAway = (state: AppStateStatus) => state !== 'active' && !(state === 'inactive' && biometrics.isAsking());
