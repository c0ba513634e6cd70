import { useEffect, useEffectEvent, useState } from 'react';

/** One press sends once. A press that comes before what is to be sent is complete waits for that. */
export const useSubmission = (send: () => Promise<unknown>, isAwaited: boolean) => {
  const [stage, setStage] = useState<'waiting' | 'sending'>();

  const submit = async () => {
    setStage('sending');
    await send();
    setStage(undefined);
  };

  const submitNow = useEffectEvent(submit);
  const isDue = stage === 'waiting' && !isAwaited;
  useEffect(() => {
    if (!isDue) return undefined;
    const next = setTimeout(() => void submitNow());
    return () => clearTimeout(next);
  }, [isDue]);

  return { submit: () => (isAwaited ? setStage('waiting') : submit()), isSubmitting: stage !== undefined };
};
