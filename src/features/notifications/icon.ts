import type { NotificationItem } from './models';

const kinds = {
  reply: ['replied', 'posted'],
  mention: ['mentioned', 'group_mentioned', 'chat_mention'],
  quote: ['quoted', 'chat_quoted'],
  like: ['liked', 'liked_consolidated', 'reaction'],
  invite: ['invited_to_topic', 'chat_invitation', 'invited_to_private_message'],
  watch: ['watching_first_post', 'watching_category_or_tag'],
  thread: ['chat_watched_thread'],
  follow: ['following'],
  message: ['private_message', 'chat_message'],
};

export type NotificationIcon = keyof typeof kinds | 'bell';

export const notificationIcon = ({ type }: Pick<NotificationItem, 'type'>): NotificationIcon =>
  (Object.keys(kinds) as (keyof typeof kinds)[]).find((kind) => kinds[kind].includes(type)) ?? 'bell';
