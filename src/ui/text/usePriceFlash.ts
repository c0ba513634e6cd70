import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

import { isLowEndDevice } from '@/core/utils/device';
import type { Numeric } from '@/data/coins/numeric';

/**
 * How long a flash stays and then fades, in ms. Only where a fade has a thread of its own: elsewhere it would draw all
 * the prices on screen anew in every frame.
 */
export const flashTiming = Platform.OS === 'ios' ? { hold: 300, fade: 800 } : { hold: 1100, fade: 0 };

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

/** A move of the price that is being shown. */
type PriceFlash = { identityKey?: Numeric; isRise: boolean };

/** The price's latest move, as long as it flashes. */
export const usePriceFlash = ({ value, identityKey, isOn }: Options) => {
  const [flash, setFlash] = useState<PriceFlash>();
  const last = useRef({ identityKey, price: Number(value) });

  useEffect(() => {
    const price = Number(value);
    const shown = last.current;
    if (!canFlash || !isOn || identityKey !== shown.identityKey || price === shown.price) {
      last.current = { identityKey, price };
      setFlash(undefined);
      return undefined;
    }

    setFlash({ identityKey, isRise: price > shown.price });
    const endOfHold = setTimeout(() => {
      shown.price = price;
    }, flashTiming.hold);
    const end = setTimeout(() => setFlash(undefined), flashTiming.hold + flashTiming.fade);
    return () => {
      clearTimeout(endOfHold);
      clearTimeout(end);
    };
  }, [identityKey, value, isOn]);

  // a reused row must not open with the flash of the item before
  return flash?.identityKey === identityKey ? flash : undefined;
};
