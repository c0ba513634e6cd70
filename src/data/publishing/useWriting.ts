import { focusManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import type { Numeric } from '@/data/coins/numeric';

import { noteWhatIsThere, type Place } from './publishOnce';
import { forgetWriting } from './writing';

/** Follows a text that is to be published once. The returned function is called before each of its changes. */
export const useWriting = <Row extends { id?: Numeric }>(place: Place<Row>, text: string) => {
  const hasBegun = text !== '';
  const begin = useEffectEvent(() => void noteWhatIsThere(place));
  useEffect(() => {
    if (!hasBegun) return undefined;
    begin();
    // others may have written much since the app was left
    return focusManager.subscribe((isFocused) => isFocused && begin());
  }, [hasBegun, place.subject, place.root]);
  return () => {
    if (!hasBegun) forgetWriting(place);
  };
};
