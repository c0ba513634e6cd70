import { useEffect, useEffectEvent, useRef } from 'react';

import { useProfileData } from '@/features/profile';

/** Tells when another user writes than before. A guest who signs in, and somebody who comes back, writes on. */
export const useNextWriter = (onNext: () => void) => {
  const { user_id: userId } = useProfileData();
  const writerId = useRef(userId);
  const tell = useEffectEvent(onNext);
  useEffect(() => {
    if (!userId) return;
    if (writerId.current && writerId.current !== userId) tell();
    writerId.current = userId;
  }, [userId]);
};
