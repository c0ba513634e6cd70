/*
 * Turns the raw state changes of React Native into two calls, one on leaving and one on coming
 * back. A single subscription lasts as long as the component, and the state before each change is
 * kept inside the effect.
 */
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { addAppLifecycleBreadcrumb, captureAppLifecycleError } from '@/data/lifecycleReports';
import { isAway } from '@/platform/away';

type Steps = { onLeave: () => void; onReturn: () => Promise<void> };

/** Tells when the user leaves the app and when they come back to it. */
export const useAppState = (steps: Steps) => {
  // Effect events let the effect run once and still call the steps of the latest render.
  const leave = useEffectEvent(steps.onLeave);
  const comeBack = useEffectEvent(steps.onReturn);

  useEffect(() => {
    let last: string = AppState.currentState ?? 'unknown';
    // An app that starts outside the active state counts as away already, so its first change
    // reports no leaving.
    let wasAway = last !== 'active';
    const subscription = AppState.addEventListener('change', (next) => {
      const previous = last;
      last = next;
      addAppLifecycleBreadcrumb('state.changed', { previous_state: previous, next_state: next });
      const isGone = isAway(next);
      // Only the step from present to away counts: inactive and then background give one call.
      if (isGone && !wasAway) leave();
      wasAway = isGone;
      // This looks at the raw states, so a return can be told without a leaving before it, as
      // after a face prompt.
      if (previous !== 'active' && next === 'active') {
        comeBack().catch((error: unknown) => captureAppLifecycleError('foreground.unexpected', error));
      }
    });
    return () => subscription.remove();
  }, []);
};
