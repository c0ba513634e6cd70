import { checkJwtIsExist } from '@/core/utils/account';
import { navigate } from '@/ui/navigation/navigation';
import { hasScreen } from '@/ui/navigation/screens';

import type { HubAuthor, HubTopic } from './models';

/** What a press on a row does; undefined where it leads nowhere. */
export const getOpenTopic = ({ url, title }: Pick<HubTopic, 'url' | 'title'>) =>
  url && hasScreen('TrendsDetail') ? () => navigate('TrendsDetail', { url, title }) : undefined;

/** Profiles are shown to users only. */
export const getOpenAuthor = (author?: Pick<HubAuthor, 'username'>) => {
  const username = author?.username;
  if (!username || !hasScreen('PublicProfile')) return undefined;
  return () => (checkJwtIsExist() ? navigate('PublicProfile', { username }) : navigate('Login'));
};
