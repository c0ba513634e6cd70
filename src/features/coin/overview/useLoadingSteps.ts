import { useEffect, useState } from 'react';

import { runAfterNavigationTransitions } from '@/ui/navigation/transitions';

const STEP_MS = 140;

/** Counts up to `last` once the screen has arrived, so that its heavy sections begin one after another. */
export const useLoadingSteps = (isReady: boolean, last: number) => {
  const [step, setStep] = useState(0);

  useEffect(() => {
    if (!isReady || step >= last) return undefined;
    if (step > 0) {
      const timer = setTimeout(() => setStep(step + 1), STEP_MS);
      return () => clearTimeout(timer);
    }
    const arrival = runAfterNavigationTransitions(() => setStep(1));
    return arrival.cancel;
  }, [isReady, step, last]);

  return step;
};
