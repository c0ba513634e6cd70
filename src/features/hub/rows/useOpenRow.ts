import { useNavigation } from '@react-navigation/native';

import type { Navigation } from '@/ui/navigation/routes';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';

import type { HubAuthor, HubTopic } from './models';

type Topic = Pick<HubTopic, 'url' | 'title'>;

/** Gives what a press on a topic does; undefined where it leads nowhere. */
export const useOpenTopic = () => {
  const navigation = useNavigation<Navigation>();
  return ({ url, title }: Topic) => (url ? () => navigation.navigate('TrendsDetail', { url, title }) : undefined);
};

/** Gives what a press on an author does. Profiles are shown to users only. */
export const useOpenAuthor = (author?: Pick<HubAuthor, 'username'>) => {
  const navigation = useNavigation<Navigation>();
  const requireSignIn = useRequireSignIn();
  const username = author?.username;
  if (!username) return undefined;
  return () => {
    if (requireSignIn()) navigation.navigate('PublicProfile', { username });
  };
};
