import { BackHandler } from 'react-native';

import type { OnBackButton } from './backButton.types';

/** The latest listener hears a press first; returning true keeps it from the others. */
export const onBackButton: OnBackButton = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};
