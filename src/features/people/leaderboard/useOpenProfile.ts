import { useNavigation } from '@react-navigation/native';

import { checkJwtIsExist } from '@/core/utils/account';

import type { LeaderboardUser } from './models';

/** Profiles are shown to users only. */
export const useOpenProfile = () => {
  const navigation = useNavigation();
  return (user?: LeaderboardUser) => {
    if (!user?.username) return undefined;
    const { username } = user;
    return () =>
      checkJwtIsExist() ? navigation.navigate('PublicProfile', { username }) : navigation.navigate('Login');
  };
};
