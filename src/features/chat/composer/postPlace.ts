import { queryClient } from '@/data/cache/queryClient';
import type { Numeric } from '@/data/coins/numeric';
import type { Place } from '@/data/publishing/publishOnce';
import { getUserProfileQueryOptions } from '@/features/profile';
import { findPictureAddress } from '@/ui/images/pictureAddress';

import type { ChatEntity, ChatType } from '../entity';
import { apiGetChatMessages } from '../messages/api';
import { beginHistory } from '../messages/history';
import type { ChatAuthor, ChatMessage } from '../messages/models';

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
  /** The message that is answered, and its thread when it has one. */
  target?: ChatMessage;
  threadId?: Numeric;
};

/** Where a message or a reply is published. */
export const getPostPlace = ({ entity, type, target, threadId }: Post): Place<ChatMessage> => ({
  subject: `chat ${type} ${entity.id}`,
  kind: 'message',
  root: target?.id,
  getPage: async (_page, oldest) => {
    if (target && threadId === undefined) return [];
    const thread = target && threadId !== undefined ? { messageId: target.id, id: threadId } : undefined;
    const place = { channelId: entity.channel.channel_id, thread };
    return beginHistory(await apiGetChatMessages(place, { before: oldest?.id })).messages;
  },
  readOwn: ({ author, text }) => {
    const me = getMe();
    if (!me) throw new Error('Nobody knows who is asking');
    return author?.id === me.id ? text : undefined;
  },
});
