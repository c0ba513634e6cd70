import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { isLowEndDevice } from '@/core/utils/device';
import type { Numeric } from '@/data/coins/numeric';

/** How long a flash stays and then fades, in ms. */
export const priceFlashTiming = (platform: string) =>
  platform === 'android' ? { hold: 1100, fade: 0 } : { hold: 300, fade: 800 };

// a browser has no thread of its own for a fade: it would draw all the prices on screen anew in every frame
const { hold, fade } = priceFlashTiming(Platform.OS === 'web' ? 'android' : Platform.OS);

let canFlash = false;
const checkMemory = async () => {
  canFlash = !(await isLowEndDevice());
};
void checkMemory();

type Options = {
  value: Numeric;
  /** What the price belongs to: another item's price is no change of this one. */
  identityKey?: Numeric;
  isOn: boolean;
};

/** Starts a flash when the price moves: `progress` runs from 0 (flash colour) to 1, `direction` is 1 or -1. */
export const usePriceFlash = ({ value, identityKey, isOn }: Options) => {
  const [flashing, setFlashing] = useState<Pick<Options, 'identityKey'>>();
  const progress = useSharedValue(1);
  const direction = useSharedValue(0);
  const last = useRef({ identityKey, price: Number(value) });

  useEffect(() => {
    const price = Number(value);
    const shown = last.current;
    if (!canFlash || !isOn || identityKey !== shown.identityKey || price === shown.price) {
      last.current = { identityKey, price };
      setFlashing(undefined);
      return undefined;
    }

    direction.set(price > shown.price ? 1 : -1);
    progress.set(0);
    setFlashing({ identityKey });
    const endOfHold = setTimeout(() => {
      progress.set(fade ? withTiming(1, { duration: fade }) : 1);
      shown.price = price;
    }, hold);
    const end = setTimeout(() => setFlashing(undefined), hold + fade);
    return () => {
      clearTimeout(endOfHold);
      clearTimeout(end);
    };
  }, [identityKey, value, isOn, direction, progress]);

  // a reused row must not open with the flash of the item before
  const isFlashing = flashing !== undefined && flashing.identityKey === identityKey;
  return { isFlashing, progress, direction };
};
