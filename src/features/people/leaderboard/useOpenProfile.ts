import { useNavigation } from '@react-navigation/native';

import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';

import type { LeaderboardUser } from './models';

/** Profiles are shown to users only. */
export const useOpenProfile = () => {
  const navigation = useNavigation();
  const requireSignIn = useRequireSignIn();
  return (user?: LeaderboardUser) => {
    if (!user?.username) return undefined;
    const { username } = user;
    return () => {
      if (requireSignIn()) navigation.navigate('PublicProfile', { username });
    };
  };
};
