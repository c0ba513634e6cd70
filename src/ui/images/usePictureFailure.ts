import { focusManager, onlineManager } from '@tanstack/react-query';
import { useState, useSyncExternalStore } from 'react';

import { createListeners } from '@/core/utils/listeners';

let attempt = 0;
const { subscribe, tell } = createListeners();

/** Loads again what has failed. */
export const retryPictures = () => {
  attempt += 1;
  tell();
};

const retryWhen = (isReady: boolean) => {
  if (isReady) retryPictures();
};
onlineManager.subscribe(retryWhen);
focusManager.subscribe(retryWhen);

const getAttempt = () => attempt;

/**
 * Whether the picture of an address has failed. One that is drawn only while it has not is tried again when the network is
 * back, the app comes to the foreground or a list is pulled.
 */
export const usePictureFailure = (address?: string) => {
  const current = useSyncExternalStore(subscribe, getAttempt);
  const [failure, setFailure] = useState<{ address?: string; attempt: number }>();
  return {
    hasFailed: failure?.attempt === current && failure.address === address,
    fail: () => setFailure({ address, attempt: current }),
    attempt: current,
  };
};
