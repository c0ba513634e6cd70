import { NavigationContext } from '@react-navigation/native';
import { focusManager, onlineManager } from '@tanstack/react-query';
import { Image } from 'expo-image';
import { use, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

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

const FIRST_PAUSE = 3000;

/** Asks for a picture behind whatever stands in for it, ever more seldom, until it has come. */
const useLoadUntilCome = (address: string | undefined, onCome: () => void) => {
  const page = use(NavigationContext);
  const come = useEffectEvent(onCome);
  useEffect(() => {
    if (!address) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const askIn = (pause: number) => {
      timer = setTimeout(async () => {
        const isSeen = page?.isFocused() !== false && focusManager.isFocused() && onlineManager.isOnline();
        const hasCome = isSeen && (await Image.prefetch(address).catch(() => false));
        if (isOver) return;
        if (hasCome) come();
        else askIn(isSeen ? pause * 2 : pause);
      }, pause);
    };
    askIn(FIRST_PAUSE);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [address, page]);
};

/**
 * Whether the picture of an address has failed. One that is drawn only while it has not comes by itself when it can be had,
 * and is tried at once when the network is back, the app comes to the foreground or a list is pulled.
 */
export const usePictureFailure = (address?: string) => {
  const current = useSyncExternalStore(subscribe, getAttempt);
  const [failure, setFailure] = useState<{ address?: string; attempt: number }>();
  const hasFailed = failure?.attempt === current && failure.address === address;
  useLoadUntilCome(hasFailed ? address : undefined, () => setFailure(undefined));
  return { hasFailed, fail: () => setFailure({ address, attempt: current }), attempt: current };
};
