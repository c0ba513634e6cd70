import { useIsFetching } from '@tanstack/react-query';
import { useState } from 'react';

import { checkJwtIsExist } from '@/core/utils/account';
import { QUERY_KEYS } from '@/data/cache/queryKeys';
import { logOutFunction } from '@/data/session/logout';
import { useProfileData } from '@/features/profile';

const checkSessionConsistency = (userId: number) => ({ userId, isConsistent: checkJwtIsExist() === userId > 0 });

/** Whether sign-in and profile contradict each other, so that only a new sign-in helps. */
export const useSessionCheck = () => {
  const { user_id: userId } = useProfileData();
  const isProfileOnItsWay = useIsFetching({ queryKey: QUERY_KEYS.user.profile }) > 0;
  const [session, setSession] = useState(() => checkSessionConsistency(userId));
  // a sign-in stores its tokens first, so they alone say nothing
  if (session.userId !== userId) setSession(checkSessionConsistency(userId));

  const resetSession = async () => {
    await logOutFunction();
    setSession({ userId, isConsistent: true });
  };
  return { needsReset: !session.isConsistent && !isProfileOnItsWay, resetSession };
};
