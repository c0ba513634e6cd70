import { queryClient } from '@/data/cache/queryClient';
import type { Numeric } from '@/data/coins/numeric';
import type { Place } from '@/data/publishing/place';
import { getUserProfileQueryOptions } from '@/features/profile';

import type { HubTopic } from '../rows/models';
import { apiGetFlatTopics } from '../topics/api';

/** Where the topics about a coin are published. While it has no tag in the hub, all topics stand there. */
export const getTopicPlace = (subject: string, tag: Numeric): Place<HubTopic> => ({
  subject,
  kind: 'topic',
  getPage: async (page) => {
    const q = [tag && `tags:${tag}`, 'order:latest_topic'].filter(Boolean).join(' ');
    return (await apiGetFlatTopics({ q, page })).rows;
  },
  readOwn: ({ author, title }) => {
    const me = queryClient.getQueryData(getUserProfileQueryOptions().queryKey)?.data.user_login;
    if (!me) throw new Error('Nobody knows who is asking');
    return author?.username === me ? title : undefined;
  },
  rewrites: true,
});
