import { focusManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import type { Numeric } from '@/data/coins/numeric';

import { noteNewestId, type Place } from './place';
import { forgetWriting } from './writing';

/**
 * Follows what is to be published once; it has begun with the first key in any of its fields. The returned function is
 * called before each change.
 */
export const useWriting = <Row extends { id?: Numeric }>(place: Place<Row>, hasBegun: boolean) => {
  const begin = useEffectEvent(() => void noteNewestId(place));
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
