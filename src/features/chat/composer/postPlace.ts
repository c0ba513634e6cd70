import { queryClient } from '@/data/cache/queryClient';
import type { Place } from '@/data/publishing/place';
import { getUserProfileQueryOptions } from '@/features/profile';
import { findPictureAddress } from '@/ui/images/pictureAddress';

import type { ChatEntity, ChatType } from '../entity';
import { apiGetChatMessages } from '../messages/api';
import { beginHistory } from '../messages/history';
import type { ChatAuthor, ChatMessage } from '../messages/models';
import type { Answered } from './answered';

/** Undefined until the profile has come. */
export const getMe = (): ChatAuthor | undefined => {
  const profile = queryClient.getQueryData(getUserProfileQueryOptions().queryKey)?.data;
  if (!profile?.id) return undefined;
  const { id, user_login, display_name, avatar } = profile;
  return { id, username: user_login, name: display_name, avatar: findPictureAddress([avatar.s64, avatar.s32]) };
};

type Post = {
  entity: ChatEntity;
  type: ChatType;
  target?: Pick<Answered, 'id' | 'threadId'>;
};

/** Of the draft. */
export const getPostSubject = ({ entity, type }: Omit<Post, 'target'>) => `chat ${type} ${entity.id}`;

/** Where a message or a reply is published. */
export const getPostPlace = ({ entity, type, target }: Post): Place<ChatMessage> => ({
  subject: getPostSubject({ entity, type }),
  kind: 'message',
  root: target?.id,
  getPage: async (_page, oldest) => {
    if (target && target.threadId === undefined) return [];
    const thread = target?.threadId === undefined ? undefined : { messageId: target.id, id: target.threadId };
    const place = { channelId: entity.channel.channel_id, thread };
    return beginHistory(await apiGetChatMessages(place, { before: oldest?.id })).messages;
  },
  readOwn: ({ author, text }) => {
    const me = getMe();
    if (!me) throw new Error('Nobody knows who is asking');
    return author?.id === me.id ? text : undefined;
  },
});
