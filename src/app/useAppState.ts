import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { addAppLifecycleBreadcrumb, captureAppLifecycleError } from '@/data/lifecycleReports';

type Steps = { onLeave: () => void; onReturn: () => Promise<void> };

/** Tells when the user leaves the app and when they come back to it. */
export const useAppState = (steps: Steps) => {
  const leave = useEffectEvent(steps.onLeave);
  const comeBack = useEffectEvent(steps.onReturn);

  useEffect(() => {
    let last: string = AppState.currentState ?? 'unknown';
    const subscription = AppState.addEventListener('change', (next) => {
      const previous = last;
      last = next;
      addAppLifecycleBreadcrumb('state.changed', { previous_state: previous, next_state: next });
      if (previous === 'active' && next !== 'active') leave();
      if (previous !== 'active' && next === 'active') {
        comeBack().catch((error: unknown) => captureAppLifecycleError('foreground.unexpected', error));
      }
    });
    return () => subscription.remove();
  }, []);
};
