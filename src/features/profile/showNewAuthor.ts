import { endChange, showChange } from '@/data/changes/shownChanges';
import { findPictureAddress } from '@/ui/images/pictureAddress';

import type { ProfileModel } from './models';

/** Whoever wrote a message, a topic or a comment. */
type Author = { username: string; name: string; avatar?: string };

/** Whoever has made a watchlist. */
type Owner = Pick<ProfileModel, 'user_id' | 'display_name'>;

const getPicture = ({ avatar }: ProfileModel) => findPictureAddress([avatar.s128, avatar]);

/** Gives what the user has written their new name and picture, wherever it is cached. */
export const showNewAuthor = (former: ProfileModel, profile: ProfileModel) => {
  const { user_id: id, user_login: login, display_name: name } = profile;
  const avatar = getPicture(profile);
  const isRenamed = name !== former.display_name;
  const hasNewPicture = avatar !== getPicture(former);
  if (!isRenamed && !hasNewPicture) return;

  const patch = (record: Partial<Author & Owner>) => {
    if (login && record.username === login && record.name !== undefined) {
      return { ...record, ...(isRenamed && { name }), ...(hasNewPicture && { avatar }) };
    }
    return record.user_id === id && record.display_name === former.display_name
      ? { ...record, display_name: name }
      : record;
  };
  for (const domain of ['user', 'public'] as const) {
    const key = `own profile in ${domain}`;
    showChange({ key, domain, patch });
    endChange(key);
  }
};
