import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { createListeners } from '@/core/utils/listeners';
import { onBackButton } from '@/platform/backButton';

const layers = new Set<() => void>();
let keepers = 0;
const { subscribe, tell } = createListeners();

/** Closes every sheet, modal and picture viewer that lies above the screens. */
export const closeOpenLayers = () => layers.forEach((close) => close());

/** The same, also for those that were just about to open, until the returned function is called. */
export const keepLayersClosed = () => {
  keepers += 1;
  closeOpenLayers();
  tell();
  return () => {
    keepers -= 1;
    tell();
  };
};

/** Whether what lies above the screens has to wait. */
export const useAreLayersKeptClosed = () => useSyncExternalStore(subscribe, () => keepers > 0);

type Layer = {
  open: boolean;
  /** Closes the layer when the back button is pressed. */
  onBack: () => void;
  /** Closes it when the app locks; the same as `onBack` when absent. */
  onLock?: () => void;
};

/** For whatever opens above the screens: the back button closes it, and so does the app's lock. */
export const useOpenLayer = ({ open, onBack, onLock = onBack }: Layer) => {
  const handleBack = useEffectEvent(onBack);
  const handleLock = useEffectEvent(onLock);

  useEffect(() => {
    if (!open) return undefined;
    const close = () => handleLock();
    layers.add(close);
    if (keepers) close();
    const unsubscribe = onBackButton(() => {
      handleBack();
      return true;
    });
    return () => {
      layers.delete(close);
      unsubscribe();
    };
  }, [open]);
};
