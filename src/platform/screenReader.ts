import { AccessibilityInfo } from 'react-native';

import type { WatchScreenReader } from './screenReader.types';

export const watchScreenReader: WatchScreenReader = (listener) => {
  AccessibilityInfo.isScreenReaderEnabled().then(listener, () => {});
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
  return () => subscription.remove();
};
