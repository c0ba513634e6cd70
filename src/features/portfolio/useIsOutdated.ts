import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

import { STALE } from '@/data/cache/freshness';

/** A clock that was set back tells nothing. */
const isLongAgo = (time: number) => Math.abs(Date.now() - time) >= STALE.MINUTES.ONE;

/**
 * Whether figures are none of now: they were old when the page first showed them, or it has been out of sight since, for
 * longer than a glance at another app.
 */
export const useIsOutdated = (updatedAt: number) => {
  const page = use(NavigationContext);
  const look = () => ({ updatedAt, isOutdated: isLongAgo(updatedAt) });
  const [seen, setSeen] = useState(look);
  if (seen.updatedAt !== updatedAt) setSeen(look);

  const onReturn = useEffectEvent((leftAt: number) => {
    if (isLongAgo(leftAt)) setSeen({ updatedAt, isOutdated: true });
  });
  useEffect(() => {
    let isAppInFront = true;
    let leftAt: number | undefined;
    const note = () => {
      if (!isAppInFront || page?.isFocused() === false) leftAt ??= Date.now();
      else if (leftAt !== undefined) {
        onReturn(leftAt);
        leftAt = undefined;
      }
    };
    const subscription = AppState.addEventListener('change', (state) => {
      isAppInFront = state === 'active';
      note();
    });
    const endings = [page?.addListener('focus', note), page?.addListener('blur', note)];
    return () => {
      subscription.remove();
      endings.forEach((end) => end?.());
    };
  }, [page]);

  return seen.isOutdated;
};
