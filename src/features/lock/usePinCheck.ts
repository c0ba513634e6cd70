import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { verifyPincode } from '@/core/storage/storage';
import { useToast } from '@/ui/toast/toast';

import { appLock } from './appLock';
import { getLockTexts } from './texts';
import { usePinEntry } from './usePinEntry';

const MOST_VAIN_TRIES = 3;

/** Compares what is typed with the stored PIN. */
export const usePinCheck = (onUnlock: () => void) => {
  const { value, language } = useTranlator();
  const toast = useToast();
  const [hadPincode] = useState(appLock.hasPincode);
  const [vainTries, setVainTries] = useState(0);

  const check = (entry: string) => {
    // a PIN that turns out to be lost for good has taken the lock along
    if (verifyPincode(entry) || (hadPincode && !appLock.hasPincode())) {
      onUnlock();
      return true;
    }
    const isWithheld = appLock.isPincodeWithheld();
    const tries = isWithheld ? vainTries + 1 : 0;
    setVainTries(tries);
    if (tries < MOST_VAIN_TRIES) {
      toast({ type: 'warning', message: isWithheld ? getLockTexts(language).withheld : value.wrong_pass });
    }
    return false;
  };

  return {
    ...usePinEntry(check),
    /** No entry can be compared, however often it is typed. */
    isVain: vainTries >= MOST_VAIN_TRIES,
    tryOnceMore: () => setVainTries(MOST_VAIN_TRIES - 1),
  };
};
